namespace Korvane.Town.Live.GameEvent;

/// <summary>Asks whether to go on with a cast that leaves Postcards at home. Cancel goes on, the red answer opens the editor.</summary>
public static class DeckBonusReminder
{
    public const string DeckEditConfirmViewName = "DeckEditConfirmView";

    public static bool IsDue(RaidType raidType, int raidId, bool hasBetterCast) =>
        hasBetterCast && !GameEventDisableToday.IsDisableTodayForDeckBonusConfirm(raidType, raidId);

    public static void Push(RaidType raidType, int raidId) =>
        ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
        {
            ViewName = DeckEditConfirmViewName,
            Title = LocalizationText.Get("DeckEditConfirm"),
            Message = LocalizationText.Get("DeckEditConfirm-BonusUnitNotSetMessage"),
            Icon = "party",
            BackButton = LocalizationText.Get("events.cast.as_it_is"),
            PrimaryButton = LocalizationText.Get("PartySetup"),
            CheckBox = "events.not_today",
            CheckButtonAction = isOn => GameEventDisableToday.SetDisableTodayForDeckBonusConfirm(raidType, raidId, isOn),
        });
}
