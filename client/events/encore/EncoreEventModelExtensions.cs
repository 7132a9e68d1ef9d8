/*
 * Opens dialogs of the encore event from more than one screen, taking their arguments from the
 * model, a floor or a unit. Enemy details are kept on the floor object: the first request stores
 * its response there, and later openings use it without asking again. The last method reads a
 * threshold from the event data that other screens compare with a unit's breakthrough.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The sheets that several of the night's screens open.</summary>
public static class EncoreEventModelExtensions
{
    /// <summary>
    /// Passing the cleared floors lets the dialog mark them, and limiting it to the selected
    /// difficulty hides its tabs.
    /// </summary>
    public static void ShowRewardDialog(this EncoreEventModel model) =>
        ViewDirector.Current.Push("TownGameEventEncoreEventRewardDialog", new EncoreEventRewardProperties
        {
            EncoreEventId = model.EncoreEventId,
            Difficulty = model.SelectedDifficulty,
            ClearedQuestIds = model.ClearedQuestIds,
            IsShowOnlySelectedDifficulty = true,
        });

    /// <summary>Asks the server only once between two fights on that floor.</summary>
    public static void RequestAndPushRivalInformation(this EncoreEventModel model, EncoreEventMapQuestModel floor, Component sender)
    {
        if (floor.EnemyDetail is { } known)
            Push(known);
        else
            sender.SendToEvent(
                new GameEventEncoreEventEnemyDetailRequest { encore_event_id = model.EncoreEventId, quest_id = floor.Quest.Id }, Push);

        // Storing the response on the floor while building the properties is what makes the next
        // call take the branch without a request.
        void Push(GameEventEncoreEventEnemyDetailResponse detail) => ViewDirector.Current.Push(
            "TownGameEventEncoreEventRivalInformation",
            new EncoreEventRivalInformationProperties { EncoreEventQuestId = floor.Quest.Id, Response = floor.EnemyDetail = detail });
    }

    public static void PushDetail(this GameEventEncoreEventUnit unit) => ViewDirector.Current.Push(
        "TownMemberSubUnitDetail",
        new TownMemberSubUnitDetailProperties { SubUnitAvatarId = unit.avatar_id, IsEncoreEventPlayer = true, IsDisableCreateUnit = true });

    /// <summary>The Billing that Hard asks of a performer; 0 if it asks for none.</summary>
    public static int HardBillingOf(int encoreEventId) => RaidType.encore_event.ToGameEvent(encoreEventId).AsRaidEncoreEvent()
        ?.MinBreakthroughCondition(RaidEncoreEventDifficulty.hard)?.MinBreakthroughCount ?? 0;
}
