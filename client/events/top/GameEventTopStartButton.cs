/*
 * Sets the start button's colour, lock mark and two labels from the event, without ever disabling
 * the button.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>Grey while the event cannot be played, but always pressable, so that it can say why.</summary>
public sealed class GameEventTopStartButton : Component
{
    public CommonPushButton startButton = null!;
    public Text titleText = null!;
    public Text raidModeLabel = null!;
    public Node raidBossStartButtonStageLock = null!;

    public void Setup(GameEventRaidInfo model)
    {
        var hasPanel = model.RaidType is RaidType.ranking_event or RaidType.raid_boss;
        var isLocked = model.IsRaidBoss && !CommonStageLock.IsUnlocked(GameEventConstants.RaidBossLockKey);
        raidBossStartButtonStageLock.SetActive(isLocked);
        // For kinds with a panel of their own the button leads to that panel, so a raid boss is
        // grey only while its stage is locked, even outside its opening hours. Other kinds must be
        // startable and, for a guild event, joined.
        startButton.SetColor(hasPanel ? !isLocked : model.IsStartable && !model.IsGuildEventAndNotJoined);
        titleText.SetLocalizationKey(hasPanel ? $"events.start.{model.RaidType}" : "events.start");
        raidModeLabel.SetLocalizationKey(model.IsRaidBoss ? "events.start.either" : $"events.start.{model.RaidMode}");
    }
}
