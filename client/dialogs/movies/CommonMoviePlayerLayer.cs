namespace Pellox.Common;

/// <summary>
/// Plays a movie, or a list of them, over the whole screen. A home movie has no controls, and closes at its end unless it has details
/// to offer.
/// </summary>
public sealed class CommonMoviePlayerLayer : ViewLayer<CommonMoviePlayerProperties>
{
    const string MusicViewName = "TitleTop";
    const float MusicFadeSeconds = .5f;

    public CommonMoviePlayer moviePlayer = null!;
    public Text titleText = null!;

    /// <summary>What a home movie announces, and until when.</summary>
    public Node announcement = null!;

    public Text announcedText = null!;
    public Text periodText = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton detailButton = null!;
    public CommonPushButton prevButton = null!;
    public CommonPushButton nextButton = null!;

    /// <summary>Takes this layer's buttons away, together with the movie's own controls.</summary>
    public Tween buttonFader = null!;

    string playingFile = "";
    int selectIndex;
    int askedIndex;
    bool wasPaused;
    bool isPauseBgm;
    string startBgm = "";

    /// <summary>The track under the movie, heard or not. None while the music is not the movie's to change.</summary>
    string? movieBgm;

    float bgmVolume = SoundSettings.MaxVolume;
    Tweener? bgmFade;

    public override bool IsPlayback => true;

    /// <summary>None if there is no list.</summary>
    public IMovie? Current => Properties.Movies.ElementAtOrDefault(selectIndex);

    /// <summary>A movie that may be shown at home has no sound of its own, and no end.</summary>
    bool IsBackdrop => Current is { IsSettableHome: true };

    static BgmSwitcher Music => ComponentLocator.Get<BgmSwitcher>();

    protected override void InitializeOnce()
    {
        // They would hide the film, and not stop it.
        this.SuppressRankUp();
        this.SuppressResumeResult();
        if (Properties.IsHomeMovie)
            moviePlayer.fadeAnimations.ForEach(static controls => controls.Node.SetActive(false));
        moviePlayer.fadeAnimations.Add(buttonFader);
        Node.SetState("list", Properties.Movies.Length > 1);
        detailButton.Node.SetActive(Properties is { IsHomeMovie: true, HomeDetailAction: not null });

        closeButton.OnClickUp.AddListener(() => CloseView());
        detailButton.OnClickUp.AddListener(() => Properties.HomeDetailAction?.Invoke());
        prevButton.OnClickUp.AddListener(() => Turn(-1));
        nextButton.OnClickUp.AddListener(() => Turn(1));
        moviePlayer.moviePlayer.onError.AddListener(GiveUp);
        Broker.Default.Subscribe<BackButtonMessage>(_ => OnBackKey()).AddTo(this);

        askedIndex = Math.Max(0, Array.FindIndex(Properties.Movies, movie => movie.Id == Properties.SelectId));
        Play(Properties.MovieRealPath ?? "");
    }

    // A home movie comes unasked, so it shows the way out for a moment.
    protected override void OnLayerAppearOnce() => moviePlayer.FadeOut(!Properties.IsHomeMovie, isInitialize: !Properties.IsHomeMovie);

    protected override void OnLayerPause()
    {
        (wasPaused, moviePlayer.IsPause) = (moviePlayer.IsPause, true);
        ReturnMusic();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is PopMovieDownloadProperties { MovieRealPath: { } file })
        {
            Play(file);
            return;
        }
        // Nothing but its end pauses a home movie.
        if (Properties.IsHomeMovie && wasPaused)
            return;
        TakeMusic();
        PauseMusic(wasPaused && IsBackdrop);
        moviePlayer.IsPause = wasPaused;
    }

    protected override void OnLayerExit()
    {
        moviePlayer.IsPause = true;
        ReturnMusic();
    }

    // A link on a view above takes this one away without its exit.
    protected override void OnDestroyed() => ReturnMusic();

    void Turn(int step)
    {
        askedIndex = (selectIndex + step + Properties.Movies.Length) % Properties.Movies.Length;
        var movie = Properties.Movies[askedIndex];
        if (MovieUtility.FindOrAskFor(movie.Path, movie.IsPreInstall) is { } file)
            Play(file);
    }

    void Play(string file)
    {
        (selectIndex, playingFile) = (askedIndex, file);
        BlockTouch();
        titleText.SetOrHide(Properties.IsHomeMovie ? "" : Current?.Name);
        Announce(Current as HomeMovieData);
        if (Properties.IsArchive && Current is { } seen)
            ArchiveBadgeManager.AddMovieId(seen.Id);

        TakeMusic();
        moviePlayer.Play(
            file, isLoop: IsBackdrop, OnComplete, onPlay: UnblockTouch, PauseMusic, PauseMusic, onStopForSeek: _ => PauseMusic(true));
        moviePlayer.SetTimelineActive(!IsBackdrop);
        moviePlayer.FadeOut(moviePlayer.IsFadeOut);
        if ((Current?.AspectRatio ?? Properties.AspectRatio) is { } ratio)
            moviePlayer.SetAspectRatio(ratio);
    }

    void Announce(HomeMovieData? movie)
    {
        announcement.SetActive(movie is not null);
        if (movie is null)
            return;
        announcedText.Value = movie.Name;
        periodText.Node.SetActive(!movie.EndAt.IsDefault());
        periodText.Set(movie.EndAt);
    }

    void OnComplete()
    {
        moviePlayer.IsPause = true;
        if (Properties is { IsHomeMovie: true, HomeDetailAction: null })
        {
            CloseView();
            return;
        }
        moviePlayer.FadeOut(false);
        if (!Properties.IsHomeMovie)
        {
            PauseMusic(true);
            return;
        }
        // The last picture stays for as long as the player likes.
        ReturnMusic();
        moviePlayer.fadeAnimations.Remove(buttonFader);
        if (Properties.StopSeekSeconds != 0)
            moviePlayer.SetPlayForSeek(Properties.StopSeekSeconds);
    }

    void OnBackKey()
    {
        if (View is not { IsTopView: true })
            return;
        if (closeButton.IsReachable || Properties.IsHomeMovie)
            closeButton.Click();
        else
            moviePlayer.FadeOut(false);
    }

    void GiveUp()
    {
        UnblockTouch();
        RawAsset.FetchAgain(playingFile);
        this.ShowLocalizedToast("movie.broken");
        CloseView();
    }

    void TakeMusic()
    {
        if (movieBgm is null)
            startBgm = Music.CurrentBgm;
        PauseMusic(false);
        bgmFade?.Kill();
        if (IsBackdrop)
        {
            Music.SetupBgm(MusicViewName);
            SetMusicVolume(SoundSettings.MaxVolume);
        }
        else
            bgmFade = Tweens.To(this, () => bgmVolume, SetMusicVolume, 0, MusicFadeSeconds);
        movieBgm = Music.CurrentBgm;
    }

    // A screen that has opened meanwhile keeps the track that it brought.
    void ReturnMusic()
    {
        if (movieBgm is null || ComponentLocator.GetOrNull<SoundManager>() is null || ComponentLocator.GetOrNull<BgmSwitcher>() is null)
            return;
        bgmFade?.Kill();
        PauseMusic(false);
        if (Music.CurrentBgm == movieBgm)
            Music.SetupBgmForFileName(startBgm);
        SetMusicVolume(SoundSettings.MaxVolume);
        movieBgm = null;
    }

    void SetMusicVolume(float volume)
    {
        bgmVolume = volume;
        SoundManager.Current.SetSubVolume(SoundType.Bgm, (int)volume);
    }

    void PauseMusic(bool isPause)
    {
        if (isPause == isPauseBgm)
            return;
        isPauseBgm = isPause;
        if (isPause)
            SoundManager.Current.PauseBGM();
        else
            SoundManager.Current.ResumeBGM();
    }
}
