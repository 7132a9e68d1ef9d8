namespace Pellox.Views;

/// <summary>Opens a layer scene's bundles, downloading them if need be, before it loads the scene.</summary>
public sealed class LayerLoaderFactory : LayerLoader
{
    public override bool Exists(string name) => SceneContent.Exists(name);

    public override void Load(LayerRequest request)
    {
        if (SceneContent.IsBuiltIn(request.Name))
            request.LoadScene();
        else
            RoutineRunner.Run(LoadTask(request));
    }

    // If the bundles cannot be had, neither can the scene, and its load reports the failure.
    static IEnumerator LoadTask(LayerRequest request)
    {
        var preparing = AssetBundleSpawner.PrepareSceneAsync(request.Name);
        yield return preparing;
        using (preparing.Result)
            yield return request.LoadScene();
    }
}
