using Korvane.UI;

namespace Korvane.Town.Member;

/// <summary>A performer who answers to how things go. One who has no moving figure does so as a portrait, with a face and a hop.</summary>
public sealed class PerformerFigure : Component
{
    public CommonUnitSkeleton skeleton = null!;
    public AvatarLargeMask portrait = null!;
    public Tween hop = null!;

    int subUnitId;

    /// <param name="done">Called when the load has ended, well or not; never for the one who is shown already.</param>
    public void Setup(int id, Action? done = null)
    {
        if (id == subUnitId || MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(id) is not { } unit)
            return;
        subUnitId = id;
        portrait.Node.SetActive(!unit.HasSkeleton);
        skeleton.Setup(unit, unit.HasSkeleton ? done : null);
        if (!unit.HasSkeleton)
            portrait.Setup(id, callbackWithError: _ => done?.Invoke());
    }

    public void Cheer(bool isPlayVoice = false)
    {
        ShowFace(SkeletonConstants.SmileAnimationName, AvatarLargeMask.FaceType.Happy);
        skeleton.StartAppeal(isPlayVoice);
        hop.PlayAnimation();
    }

    public void Sigh() => ShowFace(SkeletonConstants.FacialSadAnimationName, AvatarLargeMask.FaceType.Sad);

    void ShowFace(string animationName, AvatarLargeMask.FaceType face)
    {
        if (portrait.Node.ActiveSelf)
            portrait.Setup(subUnitId, faceType: face);
        else
            skeleton.ChangeFace(animationName);
    }
}
