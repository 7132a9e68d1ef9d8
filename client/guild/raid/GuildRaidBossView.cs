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

    public void Setup(GuildRaidBoss boss)
    {
        if (MasterDataManager.Current.GuildRaidBoss.FirstOrDefaultWithErrorLog(boss.boss_id) is not { } row)
            return;
        var now = (row.SubUnitId, IsOverkilled: boss.total_damage >= boss.total_hp);
        if (now == shown)
            return;
        shown = now;
        Node.SetActive(true);
        Node.SetState("landed", now.IsOverkilled);
        skeletonUnitRoot.Setup(row.SubUnitId, () =>
        {
            if (shown.IsOverkilled)
                skeletonUnitRoot.ChangeFace(SkeletonConstants.FacialSadAnimationName);
        });
    }

    protected override void OnCreated() => TownBroker.Current.Subscribe<GuildRaidDamageEffectMessage>(_ =>
    {
        Tweens.Kill(body, complete: true);
        body.Shake(damagePunchDuration, damagePunch, damagePunchVibrato);
    }).AddTo(this);
}
