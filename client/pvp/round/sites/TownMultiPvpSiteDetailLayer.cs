/*
 * Shows one site from the last answer, kept in siteDetail. The first request, later requests, a
 * released team and the team selection all deliver their answer to UpdateSiteDetail. If the owner
 * is unchanged it stores the answer and calls Refresh, which sets both lists, the buttons and the
 * counts before it starts the matching routine. If the owner has changed, it plays the conquest
 * instead and leaves siteDetail as it was. The routines in turn call RequestSiteDetail or Refresh,
 * which keeps the screen going.
 */
using Korvane.Town.Member;
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>One lamp: who is coming, who guards it, and the show between them.</summary>
public sealed partial class TownMultiPvpSiteDetailLayer : ViewLayer<TownMultiPvpSiteDetailProperties>
{
    public Node contents = null!;
    public Text siteNameText = null!;
    public MultiPvpLandmarkIcon landmarkIcon = null!;
    public MultiPvpSiteDetailTeamList attackTeamList = null!;
    public MultiPvpSiteDetailTeamList defenseTeamList = null!;
    public Text stackTeamCountText = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton reloadButton = null!;
    public CommonPushButton attackButton = null!;
    public CommonPushButton defenseButton = null!;
    public CommonPushButton historyButton = null!;
    public CommonPushButton battleDetailButton = null!;
    public MultiPvpNotificationWindow news = null!;
    public MultiPvpLog log = null!;
    public float reloadWaitSeconds = 10;

    /// <summary>
    /// Null until the first answer. Refresh must not run before it is set.
    /// </summary>
    MultiPvpSiteDetail? siteDetail;

    int SiteId => Properties.SiteId;
    MultiPvpSiteDetailRequest Request => new() { multi_pvp_battle_group_id = Round.BattleGroupId, site_id = SiteId };

    protected override void InitializeOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        attackButton.OnClickUp.AddListener(OpenTeamSelect);
        defenseButton.OnClickUp.AddListener(OpenTeamSelect);
        historyButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownMultiPvpHistory", new TownMultiPvpSiteDetailProperties { SiteId = SiteId }));
        battleDetailButton.OnClickUp.AddListener(() => this.OpenBattleResult(siteDetail!.last_site_history));
        skipButton.OnClickUp.AddListener(OnClickSkip);
        attackTeamList.slideAnimation.onSlide.AddListener(FadeMiddle);
        defenseTeamList.slideAnimation.onSlide.AddListener(FadeMiddle);
        reloadButton.OnClickUp.AddListener(() =>
        {
            // Locks the button for reloadWaitSeconds, so that repeated taps do not each send a
            // request.
            ComponentLocator.Get<RepeatClickLocker>().Lock(reloadButton, reloadWaitSeconds);
            RequestSiteDetail();
        });
        this.WhileOnTop<MultiPvpClickReleaseTeamMessage>(TownBroker.Current, message => AskToRelease(message.Model));
        this.WhileOnTop<ClickMultiPvpNotificationWindowMessage>(
            TownBroker.Current, message => ReturnToMap(new PopMultiPvpMapFocusSiteProperties { FocusSiteId = message.SiteId }));
        this.WhileOnTop<UpdateMultiPvpMapInformationMessage>(Broker.Default, _ => OnMapUpdated());
        siteNameText.Value = Site(SiteId)?.Name ?? "";
        news.PageSiteId = SiteId;
        // Hidden until UpdateSiteDetail has something to show, which also keeps the buttons that
        // need siteDetail out of reach.
        contents.SetActive(false);
        this.SendFirst(Request, response => UpdateSiteDetail(response.site_detail));
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Null when the player comes back from any other view, or without a choice. The detail
        // already known is then drawn again.
        var answer = properties as PopTownMultiPvpTeamSelectLayerProperties;
        if (answer is not null)
            VoicePlayType.MultiPvpSelectedTeam.Play(answer.VoiceSubUnitId);
        PlayBgm();
        // The routine ended while the screen was covered. With the old value left in place,
        // SetRoutine would take the same answer for one that is still playing and start nothing.
        presentation = null;
        if ((answer?.SiteDetail ?? siteDetail) is { } detail)
            UpdateSiteDetail(detail);
    }

    /// <summary>
    /// Routines and map updates send this unasked, so it must not block the player's taps.
    /// </summary>
    void RequestSiteDetail() => this.Send(Request, response => UpdateSiteDetail(response.site_detail), isBlockTap: false);

    /// <summary>A lamp names only the moments that it knows of, but the map learns when another team is on its way.</summary>
    void OnMapUpdated()
    {
        RedrawTeams();
        // If the map counts three entries and the last answer had two, a team has set out since.
        // No request is made during the conquest show: siteDetail still has the former owner, so
        // the answer would start that show from the beginning.
        if (siteDetail is not null && !IsConquered && Map.GetEntryCount(SiteId) > siteDetail.site_entries.Length)
            RequestSiteDetail();
    }

    void UpdateSiteDetail(MultiPvpSiteDetail detail)
    {
        contents.SetActive(true);
        // The first answer has nothing to be compared with. An owner is told by player id and
        // world id together.
        if (siteDetail is { } known && (detail.owner_player_id, detail.owner_world_id) != (known.owner_player_id, known.owner_world_id))
        {
            Present(ResultRoutineBySiteConquered(detail));
            // Returns without storing the new detail, because the routine reads the loser from the
            // old one.
            return;
        }
        siteDetail = detail;
        Refresh();
    }

    void Refresh()
    {
        var detail = siteDetail!;
        var owner = Map.GetPlayer(detail.owner_player_id, detail.owner_world_id);
        var (isOwn, teams) = (owner is { IsMySelf: true }, TeamsAt(SiteId));
        if (detail.Site is { } site)
            landmarkIcon.Setup(site, owner, LevelOf(SiteId));
        // Both lists come before SetRoutine, which asks the defenders' list who is on stage.
        attackTeamList.Setup(detail);
        defenseTeamList.Setup(detail);
        defenseButton.Node.SetActive(isOwn);
        attackButton.Node.SetActive(!isOwn && Map.CanAttackSite(SiteId));
        attackButton.SetColor(IsPlaying);
        defenseButton.SetColor(IsPlaying);
        // The count of the player's own teams goes with the two team buttons. It reads whether
        // attackButton is active, so it has to follow the line that sets it.
        stackTeamCountText.Value = isOwn || attackButton.Node.ActiveSelf
            ? LocalizationText.Format("round.own_teams", teams.Count, teams.Most) : "";
        // A result without a log id has no battle to open, so the button stays hidden.
        battleDetailButton.Node.SetActive(detail.IsBattleResult && detail.last_site_history.multi_pvp_battle_log_id > 0);
        SetRoutine(detail);
    }

    void RedrawTeams()
    {
        attackTeamList.RedrawTeams();
        defenseTeamList.RedrawTeams();
    }

    void OpenTeamSelect() => this.OpenTeamSelect(new() { SiteId = SiteId, IsFromSiteDetail = true });

    void AskToRelease(MultiPvpTeamCellModel team)
    {
        const string Key = "TownMultiPvpSiteDetail";
        // If any of the team's counts has reached 0, the question carries an extra warning.
        var warning = team.UseableCounts.Contains(0) ? LocalizationText.Get($"{Key}-ReleaseConfirmNotUseableMessage") : "";
        var request = new MultiPvpSiteDefenseDeckReleaseRequest
        {
            multi_pvp_battle_group_id = Round.BattleGroupId, multi_pvp_play_deck_id = team.DeckId, multi_pvp_site_id = SiteId,
        };
        // The request goes out after the player agrees. A refusal is handed to LeaveIfSiteChanged.
        this.Ask(
            UnitUtility.Question("ReleaseTeamConfirmDialog", "dialog_title_confirm", $"{Key}-ReleaseConfirmDialogMessage", warning),
            () => this.Send(request, OnReleased, this.LeaveIfSiteChanged));

        void OnReleased(MultiPvpSiteDefenseDeckReleaseResponse response)
        {
            this.ShowLocalizedToast($"{Key}-ReleasedToastMessage");
            // Takes the usual way in, so a change of owner that comes to light here is played as
            // well.
            UpdateSiteDetail(response.site_detail);
        }
    }
}
