/*
 * Shows a recorded fight from the history. Setup clears the panel, asks for the members and fills
 * it when they arrive; GoOrReady asks for the battle itself and opens it under the host found by
 * then.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>A past fight of any kind: who took part, and the button to watch it again.</summary>
public sealed class RaidPreparationReplayContext(TownGameEventCorpsChoiceLayer owner) : GameEventPreparationContextBase(owner)
{
    IGameEventRoomMember? host;

    public override bool ChallengeCountVisibility => false;

    GameEventHistoryProxy Histories => new(Owner, Properties);
    long HistoryId => (Properties as EncoreEventReplayProperties)?.HistoryId ?? Properties.ReplayRoomId;

    /// <summary>
    /// A raid boss's single quest counts as alone even in multi mode. For other events the left
    /// side is null, which differs from any quest id, so the mode alone decides.
    /// </summary>
    bool IsTogether => Properties.RaidMode == RaidMode.multi
        && Properties.RaidType.ToGameEvent(Properties.RaidId).AsRaidBoss()?.SingleQuestId != Properties.RaidQuestId;

    public override void Setup()
    {
        Panel.SetButtons("button.back", "TownGameEventCorpsChoiceLayer-ButtonReplay");
        Panel.SetStartNote("events.replay.note");
        Panel.RefreshMembers([], isRoomOwner: false, SeatOffer.None);
        InitializeHeader("");
        Histories.Members(HistoryId, Properties.ReplayRoomKey, members =>
        {
            host = IsTogether ? members.FirstOrDefault() : null;
            InitializeHeader(host?.GetRoomName() ?? RaidMode.single.ToName());
            Panel.RefreshMembers(members, isRoomOwner: false, IsTogether ? SeatOffer.StayedEmpty : SeatOffer.None);
            // Comes after RefreshMembers, which would hide the opponents again.
            if (Properties.RaidType == RaidType.encore_event)
                Replay(battle => Panel.ShowRivals(battle.RealtimeBattleResult.defense_unit_deck));
        });
    }

    public override void GoOrReady() => Replay(battle => Owner.Quest.OpenReplay(battle, host));

    void Replay(Action<IBattleResult> show) => Histories.Replay(HistoryId, Properties.ReplayRoomKey, show);
}
