/*
 * Passes play, stop and skip on to the listed tweens in list order, and counts as playing while at
 * least one of them plays. With an empty list the calls do nothing and IsPlaying is false.
 */
namespace Pellox.Common;

/// <summary>Lets its own tags play tweens that stand elsewhere, also hidden ones.</summary>
public sealed class UITweenRelationAnimation : Component, IUIAnimation
{
    public List<Tween> tagetAnimations = [];

    [Main] public string[] AnimationTags { get; set; } = [];
    public string[] SkipAnimationTags { get; set; } = [];
    public bool ActsInInactive => true;
    public bool IsPlaying => tagetAnimations.Exists(static tween => tween.IsPlaying);

    public void PlayAnimation() => tagetAnimations.ForEach(static tween => tween.PlayAnimation());

    public void StopAnimation() => tagetAnimations.ForEach(static tween => tween.StopAnimation());

    public void SkipAnimation() => tagetAnimations.ForEach(static tween => tween.SkipAnimation());
}
