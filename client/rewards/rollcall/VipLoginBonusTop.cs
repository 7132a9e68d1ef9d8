/*
 * Shows the VIP login bonus: the level, that level's rewards, a timeline and a delayed voice line,
 * and then hands over to Begin of the base panel. A click stops voices before the base class
 * handles it.
 */
namespace Korvane.Town.LoginBonus;

/// <summary>What a Patron gets each day.</summary>
public sealed class VipLoginBonusTop : LoginBonusPanel
{
    public Timeline timeline = null!;
    public Text vipRankText = null!;
    [Prototype] public LoginBonusRewardThumbnail template = null!;
    public float voiceDelayDuration = 1;

    /// <summary>
    /// Built on first use, when template has been assigned, and kept for later calls of Setup.
    /// </summary>
    ComponentPool Thumbnails => field ??= new(template);

    public void Setup()
    {
        var level = RollCallExtensions.Bonuses.VipLoginBonus.vip_level;
        vipRankText.Format(level);
        Thumbnails.Show(MasterDataManager.Current.VipLoginBonus.AllWith(row => row.VipLevel, level));
        timeline.Play();
        // Tied to this panel, so the timer does not outlive it.
        Timers.After(voiceDelayDuration, () =>
            VoicePlayType.LoginBonusVipGetItem.Play(EntityRepository.Get<PlayerEntity>().FavoriteSubUnitId))
            .AddTo(this);
        Begin(SeType.VipLoginBonus, isClose: true);
    }

    protected override void OnClickNext()
    {
        VoiceExtensions.Stop(channel: -1);
        base.OnClickNext();
    }
}
