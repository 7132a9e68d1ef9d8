/*
 * Decides which shortcuts stand on the menu, what badges they bear and in what order they come.
 * OnCreated ties the plain buttons to their views and subscribes to messages: a home update or an
 * opened pickup mission runs the whole Refresh, while the pass and unit campaign messages update
 * only their own button. Refresh reads the current Home, hands data to the nested buttons, copies
 * the prototypes for the lists and lines up the result.
 */
using Korvane.Town.Live;
using Korvane.Town.Mission;

namespace Korvane.Common.GlobalMenu;

/// <summary>The shortcuts below the tiles, each there only while its feature has something to offer.</summary>
public sealed class SometimesButtons : MenuComponent
{
    public CommonPushButton tutorialReview = null!;
    public CommonPushButton stageUpPass = null!;
    public CommonPushButton growUp = null!;
    public CommonPushButton prizeWinner = null!;
    public CommonPushButton alert = null!;
    public CommonBadge stageUpPassBadge = null!;
    public CommonBadge growUpBadge = null!;
    public CommonBadge prizeWinnerBadge = null!;
    public CommonBadge alertBadge = null!;
    [Below] public LimitedGachaButton limitedGachaButton = null!;
    [Below] public PresentPartyButton presentPartyButton = null!;
    [Below] public HomeRewardButton homeRewardButton = null!;
    [Below, Prototype] public SevenDaysChallengeButton campaignMissionsButton = null!;
    [Below, Prototype] public MissionPickupButton missionPickupButton = null!;
    [Below, Prototype] public SometimesCampaignWinnerButton winnerButtonPrototype = null!;

    protected override void OnCreated()
    {
        Opens(tutorialReview, "TownTutorialReviewDialog");
        Opens(stageUpPass, "TownStageUpPass");
        Opens(alert, "TownAlertDialog");
        // The lambda reads Home when it runs, not at creation; without a Home the id is 0.
        Opens(prizeWinner, "TownRealRewardDialog", () => new RealRewardProperties { RankingEventId = Home?.GameEvent.RankingEventId ?? 0 });
        growUp.OnClickUp.AddListener(OnClickGrowUp);

        On<UpdateHomeEntity>(Refresh);
        On<UpdateOpenedPickupMissionMessage>(Refresh);
        On<UpdateGlobalMenuStageUpPassMessage>(UpdateStageUpPass);
        On<UpdateOpenedUnitCampaignMissionMessage>(UpdateGrowUp);
    }

    void Refresh()
    {
        // Without a Home nothing is touched, and the buttons keep the state they had.
        if (Home is not { } home)
            return;
        UpdateStageUpPass();
        UpdateGrowUp();
        limitedGachaButton.Setup();
        // Null if no party is within its term, which makes the button hide. If several are, the
        // first in the master data wins.
        presentPartyButton.Setup(MasterDataManager.Current.PresentParty.FirstOrDefault(party => party.IsWithin));
        homeRewardButton.Setup(home.HomeReward);
        prizeWinner.Node.SetActive(home.GameEvent.has_physical_reward);
        prizeWinnerBadge.SetActive(home.GameEvent.has_physical_reward && RealRewardBadgeManager.IsOn(home.GameEvent.RankingEventId));
        alert.Node.SetActive(home.HasAlertMessages);
        alertBadge.SetActive(home.HasNewAlertMessages);

        var wins = SometimesCampaignWinnerButton.ValidIds();
        // Prunes the stored ids of campaigns that are over. Ids in wins keep their entry, so the
        // copies set up below still find which badges are out.
        SometimesCampaignWinnerButton.RefreshSaveUniqueIds(wins);
        SevenDaysTipsManager.Load().DeleteExpired();
        // The earliest end comes first, here and for the pickups.
        var weeks = home.OpenedCampaignMissions.OrderBy(week => week.EndAt);
        var pickups = home.MissionListPickups.OrderBy(pickup => pickup.EndAt);
        // This is the order handed to LineUp. The party stands between weeks and pickups whatever
        // its end. The gacha, pass and grow-up buttons are not part of it, so their place does not
        // change here.
        Component[] inOrder =
        [
            .. campaignMissionsButton.CopyFor(weeks, (button, week) => button.Setup(week)),
            presentPartyButton,
            .. missionPickupButton.CopyFor(pickups, (button, pickup) => button.Setup(pickup)),
            prizeWinner,
            .. winnerButtonPrototype.CopyFor(wins, (button, id) => button.Setup(id)),
            alert,
            homeRewardButton,
            tutorialReview,
        ];
        inOrder.LineUp();
    }

    void UpdateStageUpPass()
    {
        if (EntityRepository.GetOrNull<StageUpPassEntity>() is not { IsExist: true } passes)
            return;
        stageUpPass.Node.SetActive(true);
        // Either source is enough. Home can be null here, as the pass message calls this without
        // the check in Refresh; the pattern is then false.
        stageUpPassBadge.SetActive(Home is { HasStageUpPassReward: true } || passes.IsBadgeOnHomeButton);
    }

    void UpdateGrowUp()
    {
        growUp.Node.SetActive(Home is { IsOpenUnitCampaignMission: true });
        // A missing Home or mission entity counts as nothing to receive, because the patterns do
        // not match null.
        growUpBadge.SetActive(Home is { HasReceiveUnitCampaignMission: true }
            || EntityRepository.GetOrNull<PlayerInstantMissionEntity>() is { IsClearedUnitCampaignMission: true });
    }

    void OnClickGrowUp()
    {
        // The button's visibility dates from the last update, so the term is asked again at the
        // click.
        if (Home is { IsOpenUnitCampaignMission: true })
            ViewDirector.Current.Push("TownMissionUnitCampaign");
        else
            this.ShowLocalizedToast("TownUnitCampaignMissionLayer-OutOfTerm-Message");
    }
}
