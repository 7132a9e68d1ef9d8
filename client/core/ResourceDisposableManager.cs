namespace Thandry.Services.Core;

/// <summary>Frees memory a few frames after the latest request, so that a burst of screen changes causes one collection.</summary>
public sealed class ResourceDisposableManager : Component
{
    const int UnloadDelayFrames = 5;

    int framesLeft;

    public static void RequestUnload() => ComponentLocator.Get<ResourceDisposableManager>().framesLeft = UnloadDelayFrames;

    protected override void OnLateUpdate()
    {
        if (framesLeft > 0 && --framesLeft == 0)
            Korvane.Engine.Assets.UnloadUnused();
    }
}
