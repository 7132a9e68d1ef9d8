using Korvane.UI;

namespace Korvane.Town.Guild.GuildRaid;

/// <summary>The catch, and the performer who has saddled it. It holds the state landed.</summary>
public sealed class GuildRaidBossView : Component
{
    public Node body = null!;
    public CommonUnitSkeleton skeletonUnitRoot = null!;
    public float damagePunchDuration = 1;
    public float damagePunch = 10;
    public int damagePunchVibrato = 5;

    (int SubUnitId, bool IsOverkilled) shown;

    public void Setup(int subUnitId, bool isOverkilled)
    {
        if (shown == (subUnitId, isOverkilled))
            return;
        shown = (subUnitId, isOverkilled);
        Node.SetActive(true);
        Node.SetState("landed", isOverkilled);
        // The callback comes only for a rider who was not there yet.
        skeletonUnitRoot.Setup(subUnitId, ChangeFace);
        ChangeFace();
    }

    protected override void OnCreated() => TownBroker.Current.Subscribe<GuildRaidDamageEffectMessage>(_ =>
    {
        Tweens.Kill(body, complete: true);
        body.Shake(damagePunchDuration, damagePunch, damagePunchVibrato);
    }).AddTo(this);

    void ChangeFace()
    {
        if (shown.IsOverkilled)
            skeletonUnitRoot.ChangeFace(SkeletonConstants.FacialSadAnimationName);
    }
}
