/*
 * Starts fights that need no room, each with one quick-start request. Setup fills the panel with
 * the player as the one member. GoOrReady in a subclass hands its request to Start, and the
 * response goes on to Route, which either returns to the quest list or keeps this screen below the
 * battle or result. Start may open the dialog for more tries instead, and then nothing is sent.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>A fight alone, which one request starts and decides. The kinds differ in that request, and in where its answer leads.</summary>
public abstract class PreparationSoloContext(TownGameEventCorpsChoiceLayer owner) : GameEventPreparationContextBase(owner)
{
    /// <summary>
    /// The stage id for a tower, whose properties override QuestOrStageId, and else RaidQuestId.
    /// </summary>
    protected int QuestId => Properties.QuestOrStageId;
    protected virtual IGameEventRoomMember Myself => new GameEventSoloMyself();

    public override void Setup()
    {
        Panel.SetButtons("TownGameEventCorpsChoiceLayer-ButtonOwnerLeave", "TownGameEventCorpsChoiceLayer-ButtonChallenge");
        Panel.SetStartNote("events.start.single");
        InitializeHeader(RaidMode.single.ToName());
        Panel.RefreshMembers([Myself], isRoomOwner: true, SeatOffer.None);
    }

    protected void Start<TRequest, TResponse>(IRequest<TRequest, TResponse> request, Action<TResponse> onResponse)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new()
    {
        // With no tries left and none to be added, or with no event at all, the request still goes
        // out.
        if (Properties.GameEvent is { HasRemainsChallengeCount: false, CanAddChallengeCount: true } spent)
            GameEventChallengeCountUtility.PushAddCountDialog(spent);
        else
            Owner.SendToEvent(request, onResponse);
    }

    /// <param name="isDoneHere">The player will want to choose a quest next, not to play this one again.</param>
    protected void Route(IGameEventBattleResponse response, bool isDoneHere, bool isStay)
    {
        // isStay matters to the battle screen; with battle play off, both ways lead to the result
        // without it.
        if (isDoneHere)
            OnBattleResponseToQuestList(response, isStay);
        else
            OpenBattleOrResult(response, isStay);
    }
}

public class RaidPreparationSoloContext(TownGameEventCorpsChoiceLayer owner) : PreparationSoloContext(owner)
{
    public override void GoOrReady() => Start(
        new GameEventQuestQuickStartRequest
        {
            quest_id = QuestId, raid_id = Properties.RaidId, raid_type = (int)Properties.RaidType, raid_mode = (int)Properties.RaidMode,
        },
        OnResponseQuestQuickStart);

    protected virtual void OnResponseQuestQuickStart(GameEventQuestQuickStartResponse response) =>
        Route(response, isDoneHere: true, isStay: false);
}

public sealed class RaidPreparationRankingSoloContext(TownGameEventCorpsChoiceLayer owner) : RaidPreparationSoloContext(owner)
{
    public override bool PresentChanceTagVisibility => true;

    /// <summary>
    /// A repeated win keeps the screen, while a first clear or a loss goes back to the list. With 0
    /// tries left and an active chance isStay is true; with 1 try left it is false.
    /// </summary>
    protected override void OnResponseQuestQuickStart(GameEventQuestQuickStartResponse response) => Route(
        response,
        isDoneHere: response.battle_result.is_first_clear_reward || !response.battle_result.IsWin,
        isStay: response.challenge_count.remaining_count < 1 && response.present_chance.IsActiveBonusOrAppearanceChance);
}

public sealed class TowerPreparationSoloContext(TownGameEventCorpsChoiceLayer owner) : PreparationSoloContext(owner)
{
    public override bool PopToEventTopWhenNoRemainingCount => !CanSkip;

    bool CanSkip => Properties.GameEvent?.GameEvent?.CanSkip == true;

    public override void GoOrReady()
    {
        // The counter is fed below with each loss in this stage, and can stop a further try before
        // a request is made.
        if (Owner.challengeCounter.IsStopChallengeGameEvent(QuestId))
            return;
        Start(new GameEventTowerQuickStartRequest { stage_id = QuestId }, response =>
        {
            // Counted before Route, which may close this screen.
            if (!response.battle_result.IsWin)
                Owner.challengeCounter.OnCountChallengeGameEvent(QuestId);
            Route(response, isDoneHere: response.battle_result.is_first_clear_reward, isStay: CanSkip);
        });
    }
}

public sealed class AreaEventPreparationSoloContext(TownGameEventCorpsChoiceLayer owner) : PreparationSoloContext(owner)
{
    public override bool PopToEventTopWhenNoRemainingCount => false;

    /// <summary>
    /// A loss or a repeated win keeps the screen for another go; the first clear returns to the
    /// list.
    /// </summary>
    public override void GoOrReady() => Start(
        new GameEventAreaEventQuickStartRequest { quest_id = QuestId },
        response => Route(response, isDoneHere: response.battle_result.is_first_clear_reward, isStay: true));
}

public sealed class ElementalEventPreparationSoloContext(TownGameEventCorpsChoiceLayer owner) : PreparationSoloContext(owner)
{
    public override bool ChallengeCountVisibility => false;
    public override bool PopToEventTopWhenNoRemainingCount => false;

    /// <summary>
    /// Without a row for the quest Area is null, and the deck is asked for with setting 0.
    /// </summary>
    protected override IGameEventRoomMember Myself => new ElementalEventSoloMyself(Model.GetDeck(Area?.ConditionalDeckSettingId ?? 0));

    ElementalEventModel Model => EntityRepository.Get<GameEventEntity>().ElementalEvents.Get(Properties.RaidId);
    ElementalEventAreaData? Area => MasterDataManager.Current.ElementalEventQuest.FirstOrDefaultWithErrorLog(QuestId)?.Area;

    public override void GoOrReady() => Start(new GameEventElementalEventQuestQuickStartRequest { quest_id = QuestId }, response =>
    {
        // Updated before Route, so that the screen shown next can read the new progress and tries.
        Model.Update(Area?.Id ?? 0, response.top_cleared_quest_id, response.challenge_count);
        // Here any win leads back to the list, not just the first clear; a loss keeps the screen.
        Route(response, isDoneHere: response.battle_result.IsWin, isStay: true);
    });
}
