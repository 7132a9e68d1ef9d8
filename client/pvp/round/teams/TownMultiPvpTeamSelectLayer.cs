/*
 * Gathers a team for one lamp and sends it to attack, or to guard if the player owns the lamp. The
 * team list holds the chosen ids in order; members, bonus, walking time and obstacle are worked
 * out from it on each read. OnLayerAppear reloads the units and leaves if the owner has changed,
 * while clicks and drags alter the team and call Refresh. OnClickDecide checks the obstacle and
 * sends one of two requests, whose success hands an answer back to the screen below or the map.
 */
using LinqEx;
using static Korvane.Town.MultiPvp.LampRound;
using Unit = Korvane.Network.Apis.MultiPvpPlayerMultiPvpSubUnitForTop;

namespace Korvane.Town.MultiPvp;

/// <summary>Chooses a team that goes to a lamp, or that guards it if it is the player's. Its states are guarding and faster.</summary>
public sealed class TownMultiPvpTeamSelectLayer : ViewLayer<TownMultiPvpTeamSelectLayerProperties>
{
    const string Key = "TownMultiPvpSiteDetailLayer";

    public MultiPvpSiteInformation siteInformation = null!;
    public InfiniteGridScroll scroll = null!;
    public List<MultiPvpUnitCell> selectedUnitCells = [];
    public CommonDragButtonGroup selectedUnitCellDragButtonGroup = null!;
    public Text totalPowerText = null!;
    public Text arrivalTimeText = null!;
    public Text remainingUseableCountText = null!;
    public Text stackTeamCountText = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton cancelButton = null!;
    public CommonPushButton decideButton = null!;
    public CommonPushButton siteDetailButton = null!;

    readonly List<long> team = [];
    Unit[] units = [];
    /// <summary>
    /// The owner as it was on opening, compared with the map's present one in OnLayerAppear.
    /// IsAttack rests on it, so the mode holds until a change of owner makes the layer leave.
    /// </summary>
    MultiPvpMultiPvpBattleGroupPlayer? owner;
    /// <summary>
    /// Read on opening because the toast about a new owner needs the former state, which the map
    /// may no longer hold by then.
    /// </summary>
    int strayOwnerId;

    int SiteId => Properties.SiteId;
    /// <summary>
    /// A lamp without an owner counts as an attack too.
    /// </summary>
    bool IsAttack => owner is not { IsMySelf: true };
    /// <summary>
    /// At least 1 even when the rules are missing or ask for 0, so an empty team meets an obstacle
    /// and OnClickDecide has a member to choose from.
    /// </summary>
    int Required => Math.Max(1, RulesOf(SiteId)?.MinimumUnitsRequiredForAction ?? 0);
    /// <summary>
    /// Each id in the team must still be known to the map. Every read builds new models, so Refresh
    /// keeps one result in a local.
    /// </summary>
    MultiPvpAvatarThumbnailModel[] Members => [.. team.Select(id => MultiPvpAvatarThumbnailModel.Of(Map.GetUnit(id)!.player_sub_unit))];
    int BonusCount => Members.Count(member => member.HasElementBonus(Site(SiteId)));
    /// <summary>
    /// Cut to whole seconds and held at zero or more: 90.7 seconds become 90. It depends on
    /// BonusCount, so changing a member can change the arrival time.
    /// </summary>
    TimeSpan Walk => TimeSpan.FromSeconds(Math.Max(0, (int)MultiPvpUtility.GetArrivalSeconds(BonusCount)));

    /// <summary>Why the team cannot go, or null.</summary>
    string? Obstacle =>
        !IsPlaying ? ErrorNameType.KorvaneMultiPvpUnavailableTimeError.ToErrorData()?.Message
        : team.Count < Required ? LocalizationText.Format($"{Key}-09", Required)
        : TeamsAt(SiteId).Count >= TeamsAt(SiteId).Most
            ? LocalizationText.Get($"{Key}-LimitStack{(IsAttack ? "Attack" : "Defense")}TeamMessage")
        : IsAttack && Entry.Today == Entry.LastDay && ServerDateTime.Now + Walk >= Round.EndBattlePhaseAt
            ? ErrorNameType.KorvaneMultiPvpTimeOverArrivalScheduleAtError.ToErrorData()?.Message
            : null;

    protected override void InitializeOnce()
    {
        owner = Map.GetOwnerPlayer(SiteId);
        strayOwnerId = Map.GetNpcSettingId(SiteId);
        Node.SetState("guarding", !IsAttack);
        closeButton.OnClickUp.AddListener(() => ReturnToMap(
            new PopTownMultiPvpTeamSelectLayerProperties { IsClickedCloseFromMap = !Properties.IsFromSiteDetail }));
        // Closes just this layer and passes no answer, whereas the close button goes to the map.
        cancelButton.OnClickUp.AddListener(() => CloseView());
        decideButton.OnClickUp.AddListener(OnClickDecide);
        siteDetailButton.OnClickUp.AddListener(OnClickSiteDetail);
        selectedUnitCellDragButtonGroup.OnChangesEvent.AddListener(Swap);
        scroll.Fill<MultiPvpUnitCell>(cell => SetupCandidate(cell, units[cell.Index]));
        // A map update takes the same path as appearing, so a change of owner is noticed while the
        // player is still choosing.
        this.WhileOnTop<UpdateMultiPvpMapInformationMessage>(Broker.Default, _ => OnLayerAppear());
        this.WhileOnTop<ClickMultiPvpNotificationWindowMessage>(
            TownBroker.Current, message => ReturnToMap(new PopMultiPvpMapFocusSiteProperties { FocusSiteId = message.SiteId }));
    }

    protected override void OnLayerAppear()
    {
        if (Map.GetOwnerPlayer(SiteId) is var now && now != owner)
        {
            // The toast names the change from the former owner, so it must come before the field
            // is overwritten.
            this.ShowSiteConqueredToast(now, owner, strayOwnerId);
            owner = now;
            ReturnToMap();
            return;
        }
        // The rank is 3 for a free unit with uses left, 2 for a used one with uses left, 1 for a
        // used one without, and 0 for a free one without. Within a rank the higher battle point
        // comes first, then the lower avatar_id.
        units = [.. Map.PlayerSubUnits
            .OrderByDescending(unit => unit.useable_count > 0 ? unit.IsUsed ? 2 : 3 : unit.IsUsed ? 1 : 0)
            .ThenByDescending(unit => unit.player_sub_unit.total_battle_point).ThenBy(unit => unit.player_sub_unit.avatar_id)];
        if (Site(SiteId) is { } site)
            siteInformation.Setup(site);
        stackTeamCountText.Format(TeamsAt(SiteId).Count, TeamsAt(SiteId).Most);
        Refresh();
    }

    /// <summary>
    /// Redraws candidates, chosen cells, totals and the decide button from the team. It has to
    /// follow every change of the team, since none of these update themselves.
    /// </summary>
    void Refresh()
    {
        var members = Members;
        scroll.Setup(units.Length);
        foreach (var (index, cell) in selectedUnitCells.Index())
        {
            // Cells beyond the team get null and are emptied. With two members, five cells and a
            // Required of 3, cell 2 is marked as required while cells 3 and 4 are plainly empty.
            var member = members.ElementAtOrDefault(index);
            var unit = member is null ? null : Map.GetUnit(member.PlayerSubUnitId);
            cell.Setup(member?.Thumbnail, member?.HasElementBonus(Site(SiteId)) == true, unit?.useable_count);
            cell.Node.SetState("required", member is null && index < Required);
            cell.OnClick = unit is null ? null : () => OnClickUnit(unit);
        }
        if (members is [])
            totalPowerText.Value = arrivalTimeText.Value = LocalizationText.Get("count.none");
        else
        {
            totalPowerText.Format(members.Sum(member => member.TotalPower));
            arrivalTimeText.ShowClock(Walk);
        }
        Node.SetState("faster", BonusCount > 0);
        // The chosen members have not been sent yet, so they are taken off here: 10 usable units
        // with 3 chosen show 7.
        remainingUseableCountText.Format(Map.GetUseableUnitCount() - team.Count, Map.GetMaxUseableUnitCount());
        // This sets the colour alone, and a click still reaches OnClickDecide, which tells the
        // reason.
        decideButton.SetColor(Obstacle is null);
    }

    void SetupCandidate(MultiPvpUnitCell cell, Unit unit)
    {
        var model = MultiPvpAvatarThumbnailModel.Of(unit.player_sub_unit);
        // IndexOf gives -1 for a unit outside the team, so 0 means not chosen and the first member
        // gets 1.
        var number = team.IndexOf(model.PlayerSubUnitId) + 1;
        model.Thumbnail.SortValue = LocalizationText.Format("format_separator", model.TotalPower);
        model.Thumbnail.SelectInfo = new(number > 0, number, isGrayout: unit.IsUsed || unit.useable_count == 0);
        cell.Setup(model.Thumbnail, model.HasElementBonus(Site(SiteId)), unit.useable_count);
        cell.Node.SetState("used", unit.IsUsed);
        cell.OnClick = () => OnClickUnit(unit);
        cell.OnHold = () =>
            ViewDirector.Push("TownMemberSubUnitDetail",
                new TownMemberSubUnitDetailProperties { SubUnitAvatarId = unit.player_sub_unit.avatar_id });
    }

    /// <summary>
    /// A used unit opens the list at the lamp where it is. For others Remove serves as the test
    /// too: a member is taken out, and anyone else joins if uses remain and a cell is free. A
    /// member whose uses have run out can thus still be removed.
    /// </summary>
    void OnClickUnit(Unit unit)
    {
        var id = unit.player_sub_unit.player_sub_unit_id;
        if (unit.IsUsed)
            ViewDirector.Push("TownMultiPvpSiteList",
                new MultiPvpSiteListProperties { FilterSiteId = unit.site_id, AvatarId = unit.player_sub_unit.avatar_id });
        else if (!team.Remove(id) && unit.useable_count > 0 && team.Count < selectedUnitCells.Count)
            team.Add(id);
        Refresh();
    }

    /// <summary>
    /// The drag positions count from 1, the team from 0. A target past the last member is pulled
    /// back to it: with three members, dragging 1 to 5 swaps team[0] and team[2].
    /// </summary>
    void Swap((int From, int To)[] moves)
    {
        var (from, to) = (moves[0].From - 1, Math.Min(moves[0].To, team.Count) - 1);
        (team[from], team[to]) = (team[to], team[from]);
        Refresh();
    }

    void OnClickSiteDetail()
    {
        // The detail layer that opened this one is reached by closing; otherwise it takes this
        // layer's place.
        if (Properties.IsFromSiteDetail)
            CloseView();
        else
            ViewDirector.Replace("TownMultiPvpSiteDetail", new TownMultiPvpSiteDetailProperties { SiteId = SiteId });
    }

    void OnClickDecide()
    {
        // The first obstacle found gives the message: round not playing, too few members, no room
        // for another team, then a late arrival. The last is tested only for an attack on the last
        // day, and arriving exactly at the end is already too late: a 10 minute walk needs more
        // than 10 minutes left.
        if (Obstacle is { } reason)
        {
            this.ShowToast(reason);
            return;
        }
        var answer = new PopTownMultiPvpTeamSelectLayerProperties
        {
            SiteId = SiteId, IsAttack = IsAttack, VoiceSubUnitId = Members.RandomChoice()!.Thumbnail.UnitId,
        };
        if (IsAttack)
            RequestSiteAttack(answer);
        else
            RequestSiteDefense(answer);
    }

    void RequestSiteAttack(PopTownMultiPvpTeamSelectLayerProperties answer) => this.Send(
        new MultiPvpSiteEntryRequest
        {
            multi_pvp_battle_group_id = Round.BattleGroupId,
            site_id = SiteId,
            player_sub_unit_ids = [.. team],
            last_log_display_at = Round.GetLastDisplayAtString(),
            last_log_id = Round.LastLogId,
        },
        _ => ReturnToMap(answer),
        this.LeaveIfSiteChanged);

    /// <summary>
    /// Closes only this layer and hands the response's site_detail to the screen below, whereas an
    /// attack returns to the map. Both leave errors to LeaveIfSiteChanged.
    /// </summary>
    void RequestSiteDefense(PopTownMultiPvpTeamSelectLayerProperties answer) => this.Send(
        new MultiPvpSiteDefenseDeckSetRequest
        {
            multi_pvp_battle_group_id = Round.BattleGroupId, multi_pvp_site_id = SiteId, player_sub_unit_ids = [.. team],
        },
        response =>
        {
            answer.SiteDetail = response.site_detail;
            CloseView(answer);
        },
        this.LeaveIfSiteChanged);
}
