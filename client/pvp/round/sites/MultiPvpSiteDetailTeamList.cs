namespace Korvane.Town.MultiPvp;

/// <summary>One side of a lamp: its teams, and the one of them that is on stage.</summary>
public sealed class MultiPvpSiteDetailTeamList : Component
{
    public bool isAttack;
    public InfiniteGridScroll scroll = null!;
    public Node scrollEmptyMessage = null!;
    public Text teamCountText = null!;
    public AvatarLargeMask avatarLarge = null!;
    public Text emptyStageText = null!;
    public Timeline attackTimeline = null!;
    public Timeline damageTimeline = null!;
    public Timeline winTimeline = null!;
    public Timeline loseTimeline = null!;
    public float attackDamageWaitSeconds = .3f;

    MultiPvpTeamCellModel[] teams = [];
    int currentBattleUnitIndex;

    public MultiPvpTeamCellModel? TopTeamModel => teams.FirstOrDefault(team => team.Stamina is not null || team.IsHistory);

    public void Setup(MultiPvpSiteDetail detail)
    {
        var before = TopTeamModel?.DeckId;
        teams = MultiPvpTeamCellModel.SideOf(detail, isAttack);
        if (TopTeamModel?.DeckId != before)
            currentBattleUnitIndex = 0;
        teamCountText.Format(teams.Count(team => !team.IsHistory));
        scrollEmptyMessage.SetActive(teams is []);
        scroll.Setup(teams.Length);
        emptyStageText.SetOrHide(isAttack && TopTeamModel is null && teams is not [] ? LocalizationText.Get("round.advancing") : null);
        ShowUnit(AvatarLargeMask.FaceType.Normal);
    }

    /// <summary>A routine: the next performer of the team on stage has a turn.</summary>
    public IEnumerator PlayAttack(MultiPvpSiteDetailTeamList target)
    {
        if (ShowUnit(AvatarLargeMask.FaceType.Normal) is { } unitId && TopTeamModel!.Player is not null)
            VoicePlayType.MultiPvpBattleAttack.Play(unitId);
        TimelinePlayer.PlayEffect(attackTimeline);
        yield return Wait.Seconds(attackDamageWaitSeconds);
        TimelinePlayer.PlayEffect(target.damageTimeline);
        (target.TopTeamModel is { IsMySelf: true } ? SeType.MultiPvpBattleDamage : SeType.MultiPvpBattleAttack).Play();
        yield return Wait.While(() => attackTimeline.IsPlaying);
        currentBattleUnitIndex++;
    }

    public void PlayResult(bool isWin)
    {
        ShowUnit(isWin ? AvatarLargeMask.FaceType.Happy : AvatarLargeMask.FaceType.Sad);
        TimelinePlayer.PlayEffect(isWin ? winTimeline : loseTimeline);
    }

    protected override void OnCreated() => scroll.Fill<MultiPvpTeamCell>(cell => cell.Setup(teams[cell.Index]));

    int? ShowUnit(AvatarLargeMask.FaceType face)
    {
        int? unitId = TopTeamModel?.Units is [_, ..] units ? units[currentBattleUnitIndex % units.Length].Thumbnail.UnitId : null;
        avatarLarge.Node.SetActive(unitId is not null);
        if (unitId is { } id)
            avatarLarge.Setup(id, faceType: TopTeamModel!.Player is null ? AvatarLargeMask.FaceType.Normal : face);
        return unitId;
    }
}
