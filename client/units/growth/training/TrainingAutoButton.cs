namespace Korvane.Town.Member.Training;

/// <summary>One of the ways to drill that need no click for each step.</summary>
public sealed class TrainingAutoButton : Component
{
    [Main] public UnitTrainingType trainingType;
    public CommonPushButton selectButton = null!;
    public Text executedCountText = null!;
    public CommonLock commonLockButton = null!;
    public string executedCountKey = "TownMemberTrainingDialogLayer-19";
    public string defaultExecutedKey = "TownMemberTrainingDialogLayer-39";

    public void Setup(long count, bool isOn)
    {
        executedCountText.Value = LocalizationText.Format(count > 0 ? executedCountKey : defaultExecutedKey, count);
        selectButton.IsLocked = EntityRepository.Get<PlayerEntity>().Player.VipLevel < trainingType.RequiredVipLevel();
        selectButton.IsOn = isOn;
        commonLockButton.Setup(trainingType.RequiredVipLevel());
    }

    /// <summary>If not, the player has been told what opens it.</summary>
    public bool IsOpen()
    {
        if (selectButton.IsLocked)
            this.ShowLocalizationFormatToast("drills.locked", commonLockButton.Condition);
        return !selectButton.IsLocked;
    }
}
