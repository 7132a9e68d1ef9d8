/*
 * Lets the parts of the event screens tell each other about clicks without holding references. A
 * message reaches only those subscribed on the broker it is published on, so sender and receiver
 * must both keep to the broker named above each group.
 */
namespace Korvane.Town.Live.GameEvent;

// On the Town's broker.
public readonly record struct GameEventTopClickGachaMessage;
public readonly record struct GameEventTopClickHistoryMessage;
/// <summary>
/// GameEventName answers this by opening the tips of its own event, if it has a tips button.
/// </summary>
public readonly record struct GameEventTopClickTipsMessage;
public readonly record struct GameEventTopRankingClickStartMessage;
public readonly record struct GameEventTopRaidBossClickStartMessage(bool IsSingleBattle);
public readonly record struct GameEventTopRaidBossClickJoinMessage;
public readonly record struct GameEventTopRaidBossClickRelieveMessage(bool IsRelievable);
public readonly record struct ClickSideMenuMessage(GameEventRaidInfo Model);
public readonly record struct GameEventCorpsChoiceEmptyMemberMessage(IGameEventRoom Room);
public readonly record struct GameEventCorpsKickMemberClickMessage(IGameEventRoomMember Member);
public readonly record struct OnClickRaidBossRoomInviteButton;
/// <summary>
/// Carries a state and not a click: whether the invite button is to be enabled.
/// </summary>
public readonly record struct UpdateRaidBossRoomInviteButton(bool IsEnabled);
public readonly record struct GameEventHistoryCellDetailClickMessage(IGameEventHistory Model);
public readonly record struct GameEventHistoryCellReplayClickMessage(IGameEventHistory Model);
public readonly record struct GameEventHistoryCellResultDetailClickMessage(IGameEventHistory Model);

// On the default broker.
public readonly record struct GameEventQuestListCellClickMessage(int QuestID);
public readonly record struct GameEventQuestListCellClickLockMessage(int QuestID);
