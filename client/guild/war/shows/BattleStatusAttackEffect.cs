namespace Pellox.Town.Live.Gvg;

/// <summary>The leaders of two teams step up, and one is applauded. It holds the state "leftWins" or "rightWins".</summary>
public sealed class BattleStatusAttackEffect : Component
{
    public Timeline timeline = null!;
    public AvatarLargeMask leftAvatar = null!;
    public AvatarLargeMask rightAvatar = null!;

    public void Play(int leftUnitId, int rightUnitId, bool isLeftWin)
    {
        timeline.Node.SetActive(true);
        leftAvatar.Setup(leftUnitId, faceType: FaceOf(isLeftWin));
        rightAvatar.Setup(rightUnitId, faceType: FaceOf(!isLeftWin));
        Node.SetState("leftWins", isLeftWin);
        Node.SetState("rightWins", !isLeftWin);
        timeline.Time = 0;
        timeline.Play();
        SeType.GvGVersus.Play();
    }

    protected override void OnDisabled() => timeline.Node.SetActive(false);

    static AvatarLargeMask.FaceType FaceOf(bool hasWon) => hasWon ? AvatarLargeMask.FaceType.Happy : AvatarLargeMask.FaceType.Sad;
}
