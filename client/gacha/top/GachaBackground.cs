namespace Korvane.Town.Gacha.Top;

/// <summary>The stage of a gacha: a place or a movie, the featured performer and their company. Several displays take turns.</summary>
public sealed class GachaBackground : Component
{
    public float changeBackgroundTime = 5;
    public int movieLoopCount = 2;
    public float afterAppealSeconds = 2;
    public UITextureLoader bgImage = null!;
    public UITextureLoader image = null!;
    public UIMoviePlayer moviePlayer = null!;
    public CommonUnitSkeleton unitSkeleton = null!;
    public GachaAppeal appeal = null!;
    public GachaSharedBox sharedBox = null!;
    public CommonPushButton leftButton = null!;
    public CommonPushButton rightButton = null!;

    PickUpModel? model;
    int displayIndex;
    float shownFor;
    IDisposable? afterAppeal;

    IGachaBackgroundDisplay[] Displays => model?.BackgroundDisplays ?? [];
    IGachaBackgroundDisplay? Display => displayIndex < Displays.Length ? Displays[displayIndex] : null;
    bool IsSkeletonView => unitSkeleton.Node.ActiveSelf || (sharedBox.Node.ActiveSelf && sharedBox.IsSkeletonView);
    bool CanChangeSharedBoxUnit => model?.SharedBoxDetail is { PickupUnits.Length: > 1 };

    public void Setup(PickUpModel? pickup)
    {
        (model, displayIndex) = (pickup, 0);
        Refresh();
    }

    protected override void OnCreated()
    {
        leftButton.OnClickUp.AddListener(() => Turn(1));
        rightButton.OnClickUp.AddListener(() => Turn(-1));
        Broker.Default.Subscribe<UnitSkeletonCompleteAppealMessage>(message =>
        {
            if (message.UnitSkeleton.Node.IsAtOrBelow(Node) && Displays.Length > 1)
                afterAppeal = Timers.After(afterAppealSeconds, () => Turn(1)).AddTo(this);
        }).AddTo(this);
    }

    // A figure decides by itself when it has had its turn, and a player who is busy here is not disturbed.
    protected override void OnUpdate()
    {
        if (Displays.Length < 2 || IsSkeletonView)
            return;
        shownFor += Time.Delta;
        if (Input.Primary.IsDown)
        {
            shownFor = 0;
            moviePlayer.ResetLoopCount();
        }
        if (moviePlayer.IsPlaying ? moviePlayer.LoopCount >= movieLoopCount : shownFor >= changeBackgroundTime)
            Turn(1);
    }

    void Turn(int by)
    {
        if (Displays.Length > 1)
        {
            displayIndex = (displayIndex + by + Displays.Length) % Displays.Length;
            Refresh();
        }
        else if (appeal.TakesTurns)
            appeal.Switch();
        if (!CanChangeSharedBoxUnit)
            return;
        sharedBox.Turn(by);
        ShowPlace();
    }

    void Refresh()
    {
        shownFor = 0;
        afterAppeal?.Dispose();
        var (picture, shared) = (Display as ImageGachaBackgroundDisplay, model?.SharedBoxDetail);
        image.ShowOrHide(PathType.GachaPickup, shared is null ? Display?.ResourceId : null);
        sharedBox.Node.SetActive(shared is not null);
        if (shared is not null)
            sharedBox.Setup(shared, Display?.ResourceId);

        var unitId = model?.GachaType == GachaType.stepup_gacha ? picture?.SkeletonUnitId : model?.AvatarModel?.AvatarId;
        unitSkeleton.ShowOrHide(picture is null || shared is not null ? 0 : unitId ?? 0);
        appeal.Setup(picture, mayTakeTurns: !IsSkeletonView);
        ShowPlace();
        ShowMovie(Display as MovieGachaBackgroundDisplay);

        var hasArrows = Displays.Length > 1 || appeal.TakesTurns || CanChangeSharedBoxUnit;
        leftButton.Node.SetActive(hasArrows);
        rightButton.Node.SetActive(hasArrows);
    }

    void ShowPlace()
    {
        var own = (Display as ImageGachaBackgroundDisplay)?.BgResourceId;
        if (own is "" && model is { IsSharedBox: true } && sharedBox.SelectSubUnitId != 0)
            bgImage.ShowOrHide(PathType.GachaBackgroundForUnit, $"{sharedBox.SelectSubUnitId}");
        else
            bgImage.ShowOrHide(PathType.GachaBackground, own);
    }

    void ShowMovie(MovieGachaBackgroundDisplay? movie)
    {
        moviePlayer.StopMovie();
        moviePlayer.Node.SetActive(false);
        if (movie is null)
            return;
        RawAsset.DownloadIfNeeded(movie.MoviePath, file =>
        {
            if (IsDestroyed || file is null || movie != Display)
                return;
            moviePlayer.Node.SetActive(true);
            moviePlayer.SetupPlayer(file, isLoop: true);
            moviePlayer.Play();
        });
    }
}
