/*
 * Draws one side of a site and plays its part in the fight. Setup turns an answer into team
 * models, picks the team on stage and prepares its avatar; it has to run before the routines,
 * which read what it leaves in the fields. PlayAttack gives one unit a turn, makes the other side
 * flinch through PlayDamage and moves currentBattleUnitIndex on. The list's cells take their mark
 * from isActing and that same index, both when they are filled and when a turn starts or ends.
 */
using Korvane.UI;
using LinqEx;

namespace Korvane.Town.MultiPvp;

/// <summary>One side of a lamp: its teams, and the one of them that is on stage.</summary>
public sealed class MultiPvpSiteDetailTeamList : Component
{
    public bool isAttack;
    public InfiniteGridScroll scroll = null!;
    public Text teamCountText = null!;
    public CommonPushButton detailButton = null!;
    public MultiPvpSiteDetailTeamListSlideAnimation slideAnimation = null!;
    public MultiPvpSiteDetailAvatarLarge avatarLarge = null!;

    /// <summary>Stands where nobody does.</summary>
    public Node emptyStage = null!;

    public Text emptyStageText = null!;
    public string nobodyKey = "";
    public Timeline attackTimeline = null!;
    public Timeline damageTimeline = null!;
    public Timeline winTimeline = null!;
    public Timeline loseTimeline = null!;
    public float attackDamageWaitSeconds = .3f;

    MultiPvpTeamCellModel[] teams = [];
    int[] battleSubUnitIds = [];
    /// <summary>
    /// An index into battleSubUnitIds. It goes back to 0 when another deck takes the stage.
    /// </summary>
    int currentBattleUnitIndex;
    bool isActing;

    public MultiPvpTeamCellModel? TopTeamModel { get; private set; }

    /// <summary>
    /// False when nobody is on stage: the pattern needs a team that has no player.
    /// </summary>
    bool IsStrays => TopTeamModel is { Player: null };

    public void Setup(MultiPvpSiteDetail detail)
    {
        // Read before TopTeamModel is replaced. If the same deck is still on stage after an
        // answer, its turns go on where they were instead of starting again with the first unit.
        var before = TopTeamModel?.DeckId;
        teams = MultiPvpTeamCellModel.SideOf(detail, isAttack);
        // A team with neither stamina nor a history entry is listed but not put on stage, so the
        // stage can be empty while teams is not.
        TopTeamModel = teams.FirstOrDefault(team => team.Stamina is not null || team.IsHistory);
        battleSubUnitIds = Array.ConvertAll(TopTeamModel?.Units ?? [], unit => unit.Thumbnail.UnitId);
        if (TopTeamModel?.DeckId != before)
            currentBattleUnitIndex = 0;
        isActing = false;
        teamCountText.Format(teams.Count(team => !team.IsHistory));
        slideAnimation.FitTo(teams.Length);
        emptyStage.SetActive(battleSubUnitIds is []);
        // An empty stage has two causes: no teams at all, or teams of which none can be on stage
        // yet.
        emptyStageText.Value = LocalizationText.Get(teams is [] ? nobodyKey : "round.advancing");
        RedrawTeams();

        avatarLarge.Node.SetActive(battleSubUnitIds is not []);
        // Figures are given out before Setup below, which looks the unit up among them. Strays get
        // none and are shown as portraits.
        avatarLarge.LoadSkeleton(IsStrays ? [] : MasterDataManager.Current.SubUnit.Where(unit => battleSubUnitIds.Contains(unit.Id)));
        if (battleSubUnitIds is not [])
            avatarLarge.Setup(battleSubUnitIds[currentBattleUnitIndex]);
    }

    /// <summary>For what changes between two answers: the oil, and whether a team can be called back.</summary>
    public void RedrawTeams() => scroll.Setup(teams.Length);

    /// <summary>A routine: the next performer of the team on stage has a turn.</summary>
    public IEnumerator PlayAttack(MultiPvpSiteDetailTeamList target)
    {
        // BattleRoutine has no wait of its own between turns, so an empty side still takes up
        // time.
        if (battleSubUnitIds is [])
        {
            yield return Wait.Seconds(attackDamageWaitSeconds);
            yield break;
        }
        avatarLarge.Setup(battleSubUnitIds[currentBattleUnitIndex]);
        if (!IsStrays)
            VoicePlayType.MultiPvpBattleAttack.Play(battleSubUnitIds[currentBattleUnitIndex]);
        MarkActing(true);
        TimelinePlayer.PlayEffect(attackTimeline);
        avatarLarge.Play(SkeletonConstants.WindUpAnimationName);
        yield return Wait.Seconds(attackDamageWaitSeconds);
        avatarLarge.Play(SkeletonConstants.StrikeAnimationName);
        // The blow lands with the strike, after the wind-up has had attackDamageWaitSeconds.
        target.PlayDamage();
        yield return Wait.While(() => attackTimeline.IsPlaying);
        MarkActing(false);
        // Three units take turns as 0, 1, 2, 0. Setup can run during the waits above without
        // stopping this routine and may leave no units; Max then prevents a division by zero.
        currentBattleUnitIndex = (currentBattleUnitIndex + 1) % Math.Max(1, battleSubUnitIds.Length);
    }

    public void PlayResult(bool isWin)
    {
        // The attack routine may have been stopped in the middle of a turn, before it could take
        // the mark away itself.
        MarkActing(false);
        if (battleSubUnitIds is [])
            return;
        TimelinePlayer.PlayEffect(isWin ? winTimeline : loseTimeline);
        // A Stray has but one face.
        if (IsStrays)
            return;
        // One random unit stands for the winners, while the losing portrait is picked from the
        // whole team. TopTeamModel cannot be null here, because the unit ids come from it.
        if (isWin)
            avatarLarge.PlayWin(battleSubUnitIds.RandomChoice());
        else
            avatarLarge.PlayLose(battleSubUnitIds, isBreakMode: TopTeamModel!.IsMySelf);
    }

    protected override void OnCreated()
    {
        scroll.Fill<MultiPvpTeamCell>(cell =>
        {
            cell.Setup(teams[cell.Index]);
            // A cell filled in the middle of a turn needs its mark at once, as the loop in
            // MarkActing has already run.
            MarkActing(cell);
        });
        detailButton.OnClickUp.AddListener(() =>
        {
            if (slideAnimation.IsOpened)
                slideAnimation.PlayClose();
            else
                slideAnimation.PlayOpen();
        });
        TownBroker.Current.Subscribe<MultiPvpClickTeamCellMessage>(message =>
        {
            // Both sides receive the message, and IsAttack decides whose list opens. A list that
            // is already open stays open.
            if (message.IsAttack == isAttack && !slideAnimation.IsOpened)
                slideAnimation.PlayOpen();
        }).AddTo(this);
    }

    void PlayDamage()
    {
        TimelinePlayer.PlayEffect(damageTimeline);
        avatarLarge.Play(SkeletonConstants.FlinchAnimationName);
        (TopTeamModel is { IsMySelf: true } ? SeType.MultiPvpBattleDamage : SeType.MultiPvpBattleAttack).Play();
    }

    void MarkActing(bool isNowActing)
    {
        isActing = isNowActing;
        foreach (var cell in scroll.GetCellList().OfType<MultiPvpTeamCell>())
            MarkActing(cell);
    }

    // The team on stage heads the list.
    void MarkActing(MultiPvpTeamCell cell) => cell.MarkActing(isActing && cell.Index == 0 ? currentBattleUnitIndex : null);
}
