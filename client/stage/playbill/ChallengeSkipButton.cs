/*
 * Keeps the skip choice in the settings and shows it on a toggle, which stays off, with the lock
 * button active, while the player's VIP level is below the required one. A tap stores the flipped
 * value before it publishes ChangeSkipMode, and StageList redraws its rows on that message.
 */
namespace Korvane.Town.Produce;

/// <summary>Chooses whether bosses that were beaten before are skipped or played. Only patrons can change it.</summary>
public sealed class ChallengeSkipButton : Component
{
    public CommonPushButton skipButton = null!;
    public CommonPushButton lockButton = null!;
    public CommonLock commonLock = null!;

    public static bool IsLiveSkip
    {
        // With nothing stored this reads 1, so skipping is on by default.
        get => Settings.GetInt(PlayerPrefsKeys.LiveSkip, 1) != 0;
        set => Settings.SetInt(PlayerPrefsKeys.LiveSkip, value ? 1 : 0);
    }

    public static int UnlockVipLevel => VipBonusType.produce_skip_limited_battle_unlock.RequireVipLevel(1);

    public void Setup()
    {
        var isUnlocked = EntityRepository.Get<PlayerEntity>().Player.VipLevel >= UnlockVipLevel;
        skipButton.IsOn = isUnlocked && IsLiveSkip;
        skipButton.SetColor(isUnlocked);
        lockButton.Node.SetActive(!isUnlocked);
        commonLock.Setup(UnlockVipLevel);
    }

    protected override void OnCreated()
    {
        lockButton.OnClickUp.AddListener(() => this.ShowLocalizationFormatToast("ProduceSchedule-Toast-SkipUnlock", UnlockVipLevel));
        skipButton.OnClickUp.AddListener(() =>
        {
            IsLiveSkip = !IsLiveSkip;
            Broker.Default.Publish(new ChangeSkipMode(IsLiveSkip));
        });
    }
}
