/*
 * Checks widgets that depend on views or delivered content: dialogs, picture loaders, the item
 * toast and the movie player. Views are opened through Open, which pushes them, lets Settle wait
 * for the screen to come to rest and returns the layer on top; single widgets are built straight
 * from layout text. Loading and playing take time, so the tests run the clock until a state is
 * reached and then check callbacks and looks. Expected errors are collected with TakeErrors.
 */
using Pellox.Common;
using Thandry.Services.Assets;

namespace Korvane.Tests;

/// <summary>The widgets that need views, or content from the server.</summary>
public sealed class DeliveredWidgetTests : DeliveredContentTest
{
    /// <summary>
    /// The order is fixed: the button's action, then OnClosed, then the answer to the view below.
    /// With IsLockOpened the primary action leaves the dialog open, so the click beside it adds
    /// "back" and the final answer is Back.
    /// </summary>
    [Theory]
    [InlineData("primary", false, "primary closed Primary")]
    [InlineData("primary beside", true, "primary back closed Back")]
    [InlineData("key", false, "back closed Back")]
    public void GenericDialogRunsItsActionThenAnswersTheScreenBelow(string steps, bool isLocked, string expected)
    {
        List<string> heard = [];
        // This first dialog stays below and receives the answer; the count of 1 at the end shows
        // that only the upper one has closed.
        Open<CommonDialogLayer>("CommonDialog");
        Broker.Default.Subscribe<LayerResumeFrom>(back => heard.Add($"{back.Properties!.As<PopCommonDialogProperties>().ClickButtonType}"));
        var layer = Open<CommonDialogLayer>("CommonDialog", new CommonDialogProperties
        {
            PrimaryButton = "Go",
            IsLockOpened = isLocked,
            PrimaryButtonAction = () => heard.Add("primary"),
            BackButtonAction = () => heard.Add("back"),
            OnClosed = () => heard.Add("closed"),
        });
        foreach (var step in steps.Split(' '))
        {
            if (step == "key")
                Broker.Default.Publish(new BackButtonMessage());
            else if (step == "beside")
                PointerScript.Click(new Vector2(600, 300));
            else
                PointerScript.Click(layer.dialog.GetCommonDialogButton(ButtonType.Normal1)!.Node);
        }
        Settle();
        Assert.Equal((expected, 1), (string.Join(' ', heard), Director.Views.Count));
    }

    [Fact]
    public void ViewWithoutASceneSaysSoAndIsTriedAgainWhereNothingLiesBehind()
    {
        var notice = Open<ViewNoticeLayer>("TestBlendMask");
        Assert.Single(TakeErrors());
        PointerScript.Click(notice.dialog.GetCommonDialogButton(ButtonType.Back)!.Node);
        // Nothing lies behind the notice, so Back tries the same view again, and the fresh error
        // is the sign of it. The first error was already taken above and cannot be counted twice.
        RunUntil(() => TakeErrors().Count == 1);
    }

    [Fact]
    public void PictureLoaderShowsAndReportsOnlyItsLatestLoad()
    {
        List<string> heard = [];
        var loader = Layouts.Parse("Image + UITextureLoader").Instantiate<UITextureLoader>();
        loader.LoadAssetBundle("Built-in/Icons/gull", callbackWithError: _ => heard.Add("first"));
        // Started while the first load is under way, so the first callback must never be heard,
        // neither with success nor with an error.
        loader.LoadAssetBundle("Built-in/Places/curtain", callbackWithError: isError => heard.Add($"second {isError}"));
        RunUntil(() => loader.IsFinished);
        // Leaves time for a late answer of the first load and for the picture to become fully
        // opaque.
        Headless.Run(1);
        Assert.Equal((UITextureLoader.Orientation.Landscape, 1f), (loader.CurrentOrientation, loader.TargetRawImage.Alpha));

        loader.LoadRawAsset("nowhere.png", callbackWithError: isError => heard.Add($"third {isError}"));
        RunUntil(() => !loader.HasLoading);
        TakeErrors();
        Assert.Equal(["second False", "third True"], heard);
        // A failed load also clears the earlier picture, so no outdated one stays on the screen.
        Assert.Null(loader.TargetRawImage.Sprite);
    }

    [Fact]
    public void WebPictureComesFromItsMonthFolderAgainAfterAFailureUntilThatIsTooOld()
    {
        var loader = Layouts.Parse("Image + InstantUrlImageLoader").Instantiate<InstantUrlImageLoader>();
        var kept = Services.Url + "/202408_banner.jpg";
        // The month folder is the beginning of the file name, 202408. With the file laid there
        // beforehand the picture can come from the cache, and the last address shows it again
        // after two failures.
        SafeFile.Write(Path.Combine(InstantUrlImageLoader.SavePath, "202408", "202408_banner.jpg"), Renderer.ToPng());
        Assert.Equal([true, false, false, true], new[] { kept, Services.Url + "/a", Services.Url + @"/..\..\x?y", kept }.Select(Shows));

        // The August 2024 folder outlasts the last day of March 2025 and goes on the first of
        // April: the limit follows calendar months, not a count of days since the file was
        // written.
        InstantUrlImageLoader.ClearDateCache(new DateTime(2025, 3, 31));
        Assert.True(InstantUrlImageLoader.HasCache(kept));
        InstantUrlImageLoader.ClearDateCache(new DateTime(2025, 4, 1));
        Assert.False(InstantUrlImageLoader.HasCache(kept));

        bool Shows(string url)
        {
            var isDone = false;
            loader.Get(url, () => isDone = true);
            RunUntil(() => isDone);
            return loader.image.Sprite is not null;
        }
    }

    [Fact]
    public void ItemToastListsAtMostTenKindsAndNeverCoversTheScreenForNone()
    {
        GameData.UseReal();
        Finish(Indexer.Ready());
        var toast = Layouts.Parse("ItemToast + Canvas frontTop").Instantiate<CommonItemToast>();
        Broker.Default.Publish(new ShowItemToastMessage([]));
        // An empty list is reported as an error and the toast stays on standby, so it never lies
        // over the screen with nothing to show.
        Assert.True(toast.IsStandby && TakeErrors().Count == 1);

        // Twelve kinds are sent and ten cells appear.
        Broker.Default.Publish(new ShowItemToastMessage([.. Enumerable.Range(1, 12).Select(Item)]));
        RunUntil(() => toast.CurrentState == ToastState.Show);
        Assert.Equal(10, toast.Node.GetAllBelow<CommonItemListCell>().Count);

        // The click that puts it away is meant for what lies below.
        var below = Layouts.Parse("Touch + CommonPushButton").Instantiate<CommonPushButton>();
        var clicks = 0;
        below.OnClickUp.AddListener(() => clicks++);
        Headless.Step();
        PointerScript.Click(Vector2.Zero);
        Assert.True(toast.IsStandby && clicks == 1);

        static CommonItemListContent Item(int id) => new(ItemType.consumable_item, id, id);
    }

    [Fact]
    public void MovieWoundWhilePausedWaitsThereAndGoesOnWithoutStartingTwice()
    {
        var fetching = RawAsset.DownloadIfNeeded("Movies/Archive/Opening.usm");
        RunUntil(() => fetching.IsDone);
        var widget = Layouts.Parse("MovieWithControls 960x720 + Canvas frontTop").Instantiate<CommonMoviePlayer>();
        var starts = 0;
        widget.Play(fetching.Result!, onPlay: () => starts++);
        RunUntil(() => starts > 0);
        // The movie is fitted into the 960x720 widget by its width: at 16:9, 960 wide gives 540
        // high.
        Assert.Equal(new Vector2(960, 540), widget.moviePlayer.Target.Rect.Size);

        PointerScript.Click(widget.playButton.Node);
        // A click on the middle of the slider winds to one half while the movie is paused.
        PointerScript.Click(widget.slider.Node);
        // In four seconds a running movie would move on and the controls would fade; both must
        // stay as they are during the pause.
        Headless.Run(4);
        Assert.Equal(0.5, widget.moviePlayer.Progress, 0.05);
        Assert.False(widget.IsFadeOut);

        PointerScript.Click(widget.playButton.Node);
        RunUntil(() => widget.moviePlayer.Progress > 0.6f);
        RunUntil(() => widget.IsFadeOut);
        // Going on after the pause is no new start, so onPlay has been called only for the first.
        Assert.Equal(1, starts);
    }

    static T Open<T>(string view, Properties? properties = null) where T : class
    {
        Director.Push(view, properties);
        Settle();
        return ((View)Director.TopView!).GetLayerComponent<T>();
    }

    static void Settle()
    {
        // The transition is pushed only if none exists yet, since Settle runs after each Open.
        if (ComponentLocator.GetOrNull<CommonScreenTransition>() is null)
            Director.Push("CommonScreenTransition");
        // The steps give a push or click time to take effect; asked at once, the director could
        // still seem idle from before.
        Headless.Step(2);
        RunUntil(() => Director.IsIdle && !IsBlocked);
        Headless.Run(0.5f);
    }
}
