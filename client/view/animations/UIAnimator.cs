namespace Thandry.Services.View;

/// <summary>
/// Plays, stops, skips and waits for whatever carries a tag at or below an object. A tag such as <c>Layer@Enter</c> belongs to the
/// family <c>Layer@</c>, of which one step plays at a time.
/// </summary>
public static class UIAnimator
{
    // An animation that never ends would hold up every later transition.
    const float LongestWaitSeconds = 30;

    /// <summary>Those on hidden objects count only if they act there.</summary>
    public static List<IUIAnimation> GetAnimations(Node parent) => parent.GetAllBelow<IUIAnimation>(includeInactive: true).FindAll(Acts);

    public static List<IUIAnimation> GetAnimationsByTag(Node parent, string tag) =>
        GetAnimations(parent).FindAll(animation => animation.AnimationTags.Contains(tag));

    public static List<IUIAnimation> GetAnimationsByPrefix(Node parent, string prefix) =>
        GetAnimations(parent).FindAll(animation => HasPrefix(animation, prefix));

    public static List<IUIAnimation> GetSkipAnimationsByTag(Node parent, string tag) =>
        GetAnimations(parent).FindAll(animation => animation.SkipAnimationTags.Contains(tag));

    public static bool HasAnimation(Node parent, string tag) => GetAnimationsByTag(parent, tag).Count > 0;

    /// <param name="isIncludeSkipTag">Also skips the animations that list the tag among their skip tags.</param>
    public static void PlayAnimation(Node parent, string tag, bool isIncludeSkipTag = false)
    {
        if (tag.IndexOf('@') is > 0 and var mark)
            GetAnimationsByPrefix(parent, tag[..(mark + 1)]).ForEach(static animation => animation.StopAnimation());
        GetAnimationsByTag(parent, tag).ForEach(static animation => animation.PlayAnimation());
        if (isIncludeSkipTag)
            GetSkipAnimationsByTag(parent, tag).ForEach(static animation => animation.SkipAnimation());
    }

    /// <summary>Plays all of them, whatever their tags.</summary>
    public static void PlayAnimation(Node parent) => GetAnimations(parent).ForEach(static animation => animation.PlayAnimation());

    public static void StopAnimation(Node parent, string tag) =>
        GetAnimationsByTag(parent, tag).ForEach(static animation => animation.StopAnimation());

    public static void SkipAnimationByTag(Node parent, string tag) =>
        GetAnimationsByTag(parent, tag).ForEach(static animation => animation.SkipAnimation());

    /// <summary>Ends when none with a tag that starts with <paramref name="prefix"/> is playing; at once if none is.</summary>
    public static IEnumerator WaitForAnimationsByPrefix(Node parent, string prefix)
    {
        List<IUIAnimation> found = [];
        Predicate<IUIAnimation> holdsUp = animation => Acts(animation) && HasPrefix(animation, prefix) && animation.IsPlaying;
        for (var end = Time.Scaled + LongestWaitSeconds; ; found.Clear())
        {
            if (parent.GetAllBelow(includeInactive: true, found).Find(holdsUp) is not { } playing)
                yield break;
            if (Time.Scaled >= end)
            {
                Log.Error($"The animation {playing} does not end.");
                yield break;
            }
            yield return null;
        }
    }

    static bool Acts(IUIAnimation animation) =>
        animation.IsAlive() && (animation.ActsInInactive || animation is Component { Node.ActiveInHierarchy: true });

    static bool HasPrefix(IUIAnimation animation, string prefix)
    {
        foreach (var tag in animation.AnimationTags)
        {
            if (tag.StartsWith(prefix, StringComparison.Ordinal))
                return true;
        }
        return false;
    }
}
