namespace Thandry.Services.View;

/// <summary>The object under which all layers of a scene are gathered.</summary>
public sealed class Screen : Component
{
    public LayerLoader LayerLoader { get; internal set; } = ReflectionUtils.CreateInstance<LayerLoader>("Pellox.Views.LayerLoaderFactory")!;

    /// <summary>Starts loading a layer scene. It arrives hidden, and not at all if the request or the screen is gone by then.</summary>
    public LayerRequest InstantiateLayer(string name, Properties properties)
    {
        var request = new LayerRequest(this, name, properties);
        LayerLoader.Load(request);
        return request;
    }

    /// <summary>Puts the layers of one view side by side in the order in which they were asked for, whichever came first.</summary>
    public Layer[] ClaimInstantiatedLayers(IEnumerable<LayerRequest> requests)
    {
        var layers = requests.Select(request => request.Layer!).ToArray();
        var gathered = layers.Select(layer => layer.Node).Where(node => node.Parent == Node).ToList();
        var place = gathered.Select(node => node.SiblingIndex).DefaultIfEmpty().Min();
        foreach (var node in gathered)
            node.SiblingIndex = place++;
        return layers;
    }

    public List<IUIAnimation> GetAnimationsByTag(string tag) => UIAnimator.GetAnimationsByTag(Node, tag);

    /// <summary>Plays the tag in all layers.</summary>
    public void PlayAnimation(string tag) => UIAnimator.PlayAnimation(Node, tag);

    public void PlayAnimation(Node parent, string tag, int delayFrames = 0, bool isIncludeSkipTag = false) =>
        StartRoutine(PlayAfter(parent, tag, delayFrames, isIncludeSkipTag));

    public void StopAnimation(string tag) => UIAnimator.StopAnimation(Node, tag);

    public void SkipAnimationByTag(string tag) => UIAnimator.SkipAnimationByTag(Node, tag);

    static IEnumerator PlayAfter(Node parent, string tag, int frames, bool isIncludeSkipTag)
    {
        for (var frame = 0; frame < frames; frame++)
            yield return null;
        UIAnimator.PlayAnimation(parent, tag, isIncludeSkipTag);
    }
}
