using SkiaSharp;

namespace Pellox.Common;

/// <summary>
/// Fetches a delivered picture into the image on its object and fades it in. It can give the picture back while another screen covers
/// its own, and fetch it again on return.
/// </summary>
public sealed class UITextureLoader : Component, ILayerContentLoader
{
    public Image rawGraphic = null!;

    /// <summary>Loaded by itself if nothing else is asked for.</summary>
    public string defaultLoadPath = "";

    public LoadType loadType;

    /// <summary>The image takes the picture's own size.</summary>
    public bool isAutoAdjust;

    Action<bool>? finishCallback;
    State state;
    int latestLoad;
    SKImage? ownTexture;
    Tweener? fade;
    bool isFadeOwed;
    bool isGivenBack;
    bool followsLayer;

    public enum LoadType { AssetBundle, RawAsset }

    public enum Orientation { None, Landscape, Portrait }

    enum State { Initialize, Loading, Error, Finished }

    public bool IsResumeReloadEnable { get; set; } = true;
    public bool IsFadeAnimation { get; set; } = true;
    public float FadeDuration { get; set; } = 0.3f;

    public Image TargetRawImage => rawGraphic;
    public string CurrentCallPath { get; private set; } = "";
    public Orientation CurrentOrientation { get; private set; }
    public bool IsPortraitOrientation => CurrentOrientation == Orientation.Portrait;

    /// <summary>Also true before the first load.</summary>
    public bool HasLoading => state is State.Initialize or State.Loading;

    public bool IsFinished => state == State.Finished;

    /// <summary>An empty path is ignored. Only the latest load calls back, with true for a failure.</summary>
    public void LoadAssetBundle(
        string? path, bool isResumeReload = true, bool isFadeAnimation = true, Action<bool>? callbackWithError = null) =>
        Load(LoadType.AssetBundle, path, isResumeReload, isFadeAnimation, callbackWithError);

    /// <inheritdoc cref="LoadAssetBundle"/>
    public void LoadRawAsset(
        string? path, bool isResumeReload = true, bool isFadeAnimation = true, Action<bool>? callbackWithError = null) =>
        Load(LoadType.RawAsset, path, isResumeReload, isFadeAnimation, callbackWithError);

    public void Reload() =>
        Load(loadType, CurrentCallPath is "" ? defaultLoadPath : CurrentCallPath, IsResumeReloadEnable, IsFadeAnimation, null);

    public void Clear()
    {
        (CurrentCallPath, finishCallback, state, isGivenBack) = ("", null, State.Initialize, false);
        latestLoad++;
        Put(null, null);
    }

    void ILayerContentLoader.OnLoadStart(Layer layer) { }

    bool ILayerContentLoader.HasLoaded() => true;

    void ILayerContentLoader.OnFinished() => LoadDefault();

    // What the layout shows in it is a sample.
    protected override void OnCreated()
    {
        if (!IsFinished)
            Put(null, null);
    }

    protected override void OnEnabled()
    {
        if (isFadeOwed)
            FadeIn();
        LoadDefault();
    }

    protected override void OnDestroyed() => Clear();

    void LoadDefault()
    {
        if (state == State.Initialize && CurrentCallPath is "")
            Reload();
    }

    void Load(LoadType type, string? path, bool isResumeReload, bool isFadeAnimation, Action<bool>? callback)
    {
        if (string.IsNullOrEmpty(path))
            return;
        // Asking again for the same picture leaves it in the image, for effects that read it meanwhile.
        if (IsResumeReloadEnable || path != CurrentCallPath)
            Clear();
        FollowLayer();
        (CurrentCallPath, loadType, finishCallback, state) = (path, type, callback, State.Loading);
        (IsResumeReloadEnable, IsFadeAnimation) = (isResumeReload, isFadeAnimation);
        fade?.Kill();
        rawGraphic.Alpha = 0;

        var load = ++latestLoad;
        if (type == LoadType.RawAsset)
            RawAsset.LoadTexture2DAsync(path, texture => Arrive(load, texture is null ? null : new Sprite(texture), texture));
        else
            AssetBundleSpawner.LoadAsync<Sprite>(path, sprite => Arrive(load, sprite, null));
    }

    void Arrive(int load, Sprite? sprite, SKImage? owned)
    {
        if (load != latestLoad || IsDestroyed)
        {
            owned?.Dispose();
            return;
        }
        state = sprite is null ? State.Error : State.Finished;
        Put(sprite, owned);
        if (sprite is { Size: var size })
        {
            CurrentOrientation = size.X < size.Y ? Orientation.Portrait : size.Y < size.X ? Orientation.Landscape : Orientation.None;
            if (isAutoAdjust)
                rawGraphic.SetNativeSize();
            FadeIn();
        }
        (var callback, finishCallback) = (finishCallback, null);
        callback?.Invoke(sprite is null);
    }

    void Put(Sprite? sprite, SKImage? owned)
    {
        fade?.Kill();
        rawGraphic.Sprite = sprite;
        ownTexture?.Dispose();
        (ownTexture, isFadeOwed) = (owned, false);
    }

    void FadeIn()
    {
        isFadeOwed = IsFadeAnimation && !Node.ActiveInHierarchy;
        if (!IsFadeAnimation)
            rawGraphic.Alpha = 1;
        else if (!isFadeOwed)
            fade = Tweens.FromTo(this, 0, 1, FadeDuration, alpha => rawGraphic.Alpha = alpha);
    }

    void FollowLayer()
    {
        if (followsLayer || Node.GetAbove<Layer>() is not { } layer)
            return;
        followsLayer = true;
        Broker.Default.Subscribe<FinishPauseAnimation>(message =>
        {
            if (message.Publisher == layer)
                GiveBack();
        }).AddTo(this);
        Broker.Default.Subscribe<LayerResume>(message =>
        {
            if (message.Publisher == layer && isGivenBack)
                Reload();
        }).AddTo(this);
    }

    // Under a popup the player still sees the picture, and would see it blink when the popup closes.
    void GiveBack()
    {
        if (!IsResumeReloadEnable || !IsFinished || ComponentLocator.GetOrNull<ViewDirector>() is not { } director
            || (director.RunningTransition?.ToView ?? director.TopView) is PopupView)
        {
            return;
        }
        Put(null, null);
        isGivenBack = true;
    }
}
