/*
 * Lets the player pick a team and asks the server to put it in a site's line. Open builds the
 * cells from War's player units, Toggle changes the chosen list, and Sort and Refresh redraw the
 * screen from these two. OnClickStandby sends the team and marks it as waiting until an update or
 * a refusal arrives. The open message lies in Properties, from which OnLayerRestore opens the
 * screen again, and Close clears it.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>Chooses a team and puts it in a site's line. It lies hidden over the map and over a site's shows.</summary>
public sealed class TownGvgMemberSelectLayer : ViewLayer<TownGvgMemberSelectProperties>
{
    public Node content = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton standbyButton = null!;
    public CommonPushButton siteButton = null!;
    public InfiniteGridScroll scroll = null!;
    public List<MemberSelectAvatarCell> selectedAvatarCells = [];
    public Text selectCountText = null!;
    public Text actionCountText = null!;
    public Text totalPowerText = null!;
    public Text commentText = null!;
    public MapLandmarkInformation mapLandmarkInformation = null!;
    public Tween attackAddCountEffect = null!;
    public Tween defenseAddCountEffect = null!;
    public GvgDirectionTimerUI directionTimerUI = null!;

    /// <summary>Until then nobody is chosen, or a double click would take whoever appears under the pointer.</summary>
    public float enterSeconds = .4f;

    /// <summary>
    /// Kept in the order of choosing, which gives the numbers on the cells.
    /// </summary>
    readonly List<MemberSelectAvatarCellParameter> chosen = [];
    MemberSelectAvatarCellParameter[] cellParameters = [];
    GvgSite site = null!;
    int minimum, maximum;
    IDisposable? autoClose;

    bool IsOpen => content.ActiveSelf;
    bool IsFromBattleStatus => Properties.OpenMessage?.IsFromBattleStatus == true;

    protected override void InitializeOnce()
    {
        closeButton.OnClickUp.AddListener(() => Close(isUpdateOwner: false));
        standbyButton.OnClickUp.AddListener(OnClickStandby);
        siteButton.OnClickUp.AddListener(OnClickSite);
        selectedAvatarCells.ForEach(Listen);
        scroll.Settings.OnCellCreated.AddListener(cell => Listen((MemberSelectAvatarCell)cell));
        // IndexOf gives -1 for a performer who is not chosen, so adding 1 makes 0 for none and 1
        // for the first.
        scroll.Fill<MemberSelectAvatarCell>(cell => cell.Setup(cellParameters[cell.Index], chosen.IndexOf(cellParameters[cell.Index]) + 1));
        this.WhileShown<OpenMemberSelectMessage>(TownBroker.Current, Open);
        this.OnTown<ClearSelectMemberMessage>(_ => ClearSelectMember());
        // A flag falls only once the unit itself is standing, so the cell stays in its standing
        // state without a gap.
        this.OnVessa<VessaReceivedUpdatePlayerUnitsMessage>(_ => StopWaiting(parameter => parameter.Unit.IsStandingBy));
        // The refusal is not matched to single units, so every waiting flag falls, but only for
        // the two requests that this screen sends.
        this.OnVessa<VessaRequestRefusedMessage>(refusal =>
            StopWaiting(_ => refusal.SectionType is GvgSectionType.request_attacker_stack or GvgSectionType.request_defender_stack));

        void Listen(MemberSelectAvatarCell cell) => cell.button.OnClickUp.AddListener(() => Toggle(cell.Parameter));
    }

    protected override void OnLayerRestore()
    {
        if (Properties.OpenMessage is { } message)
            Open(message);
    }

    protected override void OnLayerResume()
    {
        if (!IsOpen)
            return;
        // One unchanged guild is enough to count as the same contest, so a new attacker alone does
        // not close the screen.
        var isSameContest = site.AttackGuildId == Properties.AttackGuildId || site.DefenseGuildId == Properties.DefenseGuildId;
        if (!War.CanMemberStack(site.Id) || site.IsOwnerFixed || !isSameContest)
            Close(isUpdateOwner: false);
    }

    void Open(OpenMemberSelectMessage message)
    {
        var row = message.MapLandmarkInformationModel.Site;
        // Checked before anything is changed, so an unknown site leaves the screen as it was.
        if (War.GetSite(row.Id) is not { } found || War.GetSiteTypeRequiredUnitSetting(row.SiteType) is not { } size)
        {
            Log.Error($"サイトID「{row.Id}」は情報に存在しません。");
            return;
        }
        (site, minimum, maximum) = (found, size.MinimumUnitsRequiredForAction, size.MaximumUnitsRequiredForAction);
        (Properties.OpenMessage, Properties.AttackGuildId, Properties.DefenseGuildId) = (message, site.AttackGuildId, site.DefenseGuildId);
        // The parameters are made anew at each opening and so start without a waiting flag.
        cellParameters = [.. (War.Player?.UnitInfos ?? []).Select(unit => new MemberSelectAvatarCellParameter(unit))];
        content.SetActive(true);
        this.BlockTapsFor(enterSeconds);
        scroll.Setup(cellParameters.Length);
        scroll.ScrollToTop();
        commentText.Format(row.Name, minimum);
        mapLandmarkInformation.Setup(message.MapLandmarkInformationModel);
        directionTimerUI.UpdateUI();
        Sort();
        // Opened from the battle status, the screen does not watch the site by itself, and Close
        // then leaves the site's topic in place.
        if (!message.IsFromBattleStatus)
            autoClose = CommonSubscribe(this, site.Id, Close, isChangeBgm: false);
        TakeBackKey(true);
    }

    void Close(bool isUpdateOwner)
    {
        autoClose?.Dispose();
        // This reads the open message, so it must run before OpenMessage is set to null below.
        if (!IsFromBattleStatus)
            GvgVessaHandler.Current?.RemoveSiteTopic();
        chosen.Clear();
        content.SetActive(false);
        Properties.OpenMessage = null;
        TakeBackKey(false);
        TownBroker.Current.Publish(new ClosedMemberSelectMessage(isUpdateOwner ? site.Id : 0));
    }

    protected override void OnLayerAppear() => TakeBackKey(IsOpen);

    protected override void OnLayerDisappear() => TakeBackKey(false);

    void TakeBackKey(bool takes) => closeButton.TakeBackKey(takes, closeButton.Click);

    void Toggle(MemberSelectAvatarCellParameter parameter)
    {
        // Clicking a chosen performer takes them out. Once the maximum is reached, a further one
        // is ignored and replaces nobody.
        if (!chosen.Remove(parameter) && chosen.Count < maximum)
            chosen.Add(parameter);
        Refresh();
    }

    void ClearSelectMember()
    {
        chosen.Clear();
        if (IsOpen)
            Sort();
    }

    void StopWaiting(Func<MemberSelectAvatarCellParameter, bool> isAnswered)
    {
        // While the screen is closed nothing needs clearing, as the next Open drops these
        // parameters.
        if (!IsOpen)
            return;
        foreach (var parameter in cellParameters.Where(isAnswered))
            parameter.IsWaitingStandby = false;
        Sort();
    }

    void Sort()
    {
        // Those who can act come first, then those in a line, then the spent; within each group
        // the stronger lead.
        cellParameters = [.. cellParameters
            .OrderByDescending(parameter => parameter.CanAct ? 2 : parameter.IsStandingBy ? 1 : 0)
            .ThenByDescending(parameter => parameter.Unit.TotalBattlePoint)];
        Refresh();
    }

    void Refresh()
    {
        // The chosen count as used already: with 2, 1 and 0 uses left and one performer chosen, 2
        // remain.
        var left = cellParameters.Sum(parameter => parameter.UseableCount) - chosen.Count;
        scroll.Refresh();
        // Number 0 leaves the chosen state off in these cells, since their place in the row
        // already shows the order.
        selectedAvatarCells.Deal(chosen, (cell, parameter) => cell.Setup(parameter, selectNumber: 0));
        actionCountText.Format(left, CommonSettingType.gvg_unit_entry_limit.ToValue() * cellParameters.Length);
        selectCountText.Format(chosen.Count, maximum);
        totalPowerText.Set(chosen.Sum(parameter => parameter.Unit.TotalBattlePoint));
        standbyButton.SetColor(chosen.Count >= minimum);
        Node.SetState("nobody", chosen is []);
        Node.SetState("spent", left < 1);
    }

    void OnClickStandby()
    {
        if (chosen.Count < minimum)
        {
            this.ShowToast(LocalizationText.Format("TownGvgMemberSelectLayer-03", site.Site?.Name, minimum));
            return;
        }
        // The ids are copied into an array, since ClearSelectMember empties the list below.
        var (uids, isAttacker) = (chosen.Select(parameter => parameter.Unit.Uid).ToArray(), IsOwn(site.AttackGuildId));
        var session = GvgVessaHandler.Current;
        session?.AddSiteTopic(site.Id);
        // Without a session the result is null, which also counts as not sent, and the team stays
        // chosen for another try.
        if ((isAttacker ? session?.RequestAttackerStack(uids) : session?.RequestDefenderStack(uids)) != true)
            return;
        // Somebody who has got into a line meanwhile makes the server refuse the whole team.
        if (!chosen.Exists(parameter => parameter.Unit.IsStandingBy))
        {
            // Until the server answers, the flag greys these performers and takes one use off
            // each. It is set before ClearSelectMember, which empties the list and then sorts by
            // the new flags.
            chosen.ForEach(parameter => parameter.IsWaitingStandby = true);
            var effect = isAttacker ? attackAddCountEffect : defenseAddCountEffect;
            effect.Node.SetActive(true);
            effect.PlayAnimation();
            VoicePlayType.GvGStandby.Play([.. chosen.Select(parameter => parameter.Unit.CharacterId)]);
        }
        ClearSelectMember();
    }

    void OnClickSite()
    {
        // Opened from the battle status, closing is enough to return there; from the map, that
        // view has to be pushed.
        if (IsFromBattleStatus)
            Close(isUpdateOwner: false);
        else
            ViewDirector.Push("TownGvgBattleStatus", new TownGvgBattleStatusProperties { SiteId = site.Id });
    }
}
