/*
 * Draws the chosen character of a ranking event and opens the dialogs for choosing or confirming
 * one. Who it is comes from the index that the server sent; before that there is none and the id
 * is 0. UpdateFixBestCharacter and ChangeSelectCharacter write the outcome of a choice into that
 * index and call Redraw, which comes back here through ShowRecommend.
 */
namespace Korvane.Town.Live.GameEvent;

// The Headliner: who it is, when it may be changed, and what a change costs in points.
public sealed partial class GameEventTopRankingEvent
{
    public AvatarLargeMask avatarLarge = null!;
    public Text recommendNameText = null!;
    public CommonPushButton changeRecommendButton = null!;

    public override bool IsFixBestCharacter => index is { is_fix_best_character: true };
    public override int SelectRecommendId => index?.selected_best_character_id ?? 0;

    RaidRankingEventBestCharacterData? RecommendData =>
        MasterDataManager.Current.RaidRankingEventBestCharacter.FirstOrDefaultWithErrorLog(SelectRecommendId);

    public override void ShowRecommendMemberConfirm() =>
        PushConfirm(RecommendData!, RecommendMemberConfirmButtonParametersType.MemberSelectConfirm);

    /// <summary>
    /// Between the terms a tapped thumbnail leads to PushConfirm with the buttons for a change; in
    /// the other periods no action is passed.
    /// </summary>
    public override void OnClickChangeRecommendButton() =>
        ViewDirector.Current.Push("TownGameEventRecommendMemberSelect", new GameEventRecommendMemberSelectProperties
        {
            TitleLocalizeKey = "RecommendSelectDialog-Title",
            RankingEventId = rankingEvent.Id,
            SelectCharacterId = SelectRecommendId,
            ClickThumbnailAction = GetPeriod(rankingEvent) == Period.FinalPrevious
                ? chosen => PushConfirm(chosen, RecommendMemberConfirmButtonParametersType.IntervalMemberChangeConfirm)
                : null,
        });

    public override void UpdateFixBestCharacter(bool isFixBestCharacter)
    {
        index?.is_fix_best_character = isFixBestCharacter;
        Redraw();
    }

    public override void ChangeSelectCharacter(int selectCharacterId, GameEventRankingEventMyRanking myRanking, RankingStatus status)
    {
        myRanking.RankingStatus = status;
        // A panel that was unloaded meanwhile has its index still to come, and the choice with it.
        index?.selected_best_character_id = selectCharacterId;
        index?.my_best_character_ranking = myRanking;
        // Previous and present are set alike, so no rise or fall against the former Headliner can
        // be read from them.
        Events.PrevBestCharacterMyRanking = Events.BestCharacterMyRanking = myRanking;
        Redraw();
    }

    void ShowRecommend(Period period)
    {
        if (RecommendData is not { } headliner)
            return;
        avatarLarge.Setup(headliner.ToSubUnitId());
        recommendNameText.Value = headliner.DisplayName;
        // Redraw has turned back on a null index before this. Between the terms the button waits
        // until the Heats' ranking is aggregated; during a term it goes once the choice is fixed.
        changeRecommendButton.Node.SetActive(period switch
        {
            Period.QualifyingPrevious => true,
            Period.FinalPrevious => (RankingStatus)index!.qualifying_best_character_ranking_aggregation_status == RankingStatus.aggregated,
            Period.End => false,
            _ => !IsFixBestCharacter,
        });
    }

    /// <summary>
    /// With a rate of 0.5 and 1001 points from the Heats, the dialog gets 50 percent and 500
    /// points, as the half is cut off. Without a Headliner from the Heats the name is empty and
    /// IsPointDownColor is true.
    /// </summary>
    void PushConfirm(RaidRankingEventBestCharacterData headliner, RecommendMemberConfirmButtonParametersType buttons)
    {
        var (rate, heatsPoints) = (rankingEvent.InheritBestCharacterPointRate, index!.qualifying_best_character_point);
        var ofHeats = MasterDataManager.Current.RaidRankingEventBestCharacter.FirstOrDefault(index.qualifying_selected_best_character_id);
        ViewDirector.Current.Push("TownGameEventRecommendMemberConfirm", new GameEventRecommendMemberConfirmProperties
        {
            ButtonParametersType = buttons,
            SelectCharacterName = headliner.DisplayName,
            SelectSubUnitId = headliner.ToSubUnitId(),
            InheritPointPercentage = (int)(rate * 100),
            IsFinalOrInterval = GetPeriod(rankingEvent) >= Period.FinalPrevious,
            QualifyingCharacterName = ofHeats?.DisplayName ?? "",
            IsPointDownColor = headliner != ofHeats,
            QualifyingBestCharacterPoint = heatsPoints,
            InheritedQualifyingBestCharacterPoint = (int)MathF.Floor(rate * heatsPoints),
        });
    }
}
