/*
 * Lists the movie files under a prefix and plays the chosen one in a loop behind a menu that fades
 * away. PlayMovie downloads the file if needed, and its callback starts the player and hides the
 * menu. Clicks on the screen, and the back key while the menu is hidden, go through OnClickScreen,
 * which switches the pause and sets the menu to match.
 */
namespace Pellox.Development;

/// <summary>Lists the movies of the catalogue and plays one over the whole screen. A click pauses it and brings the list back.</summary>
public sealed class TestMovieLayer : ViewLayer
{
    const float MenuFadeSeconds = .3f;

    public string moviePrefix = "Movies/";
    public Node menu = null!;
    public InfiniteGridScroll scroll = null!;
    public Text movieName = null!;
    public UIMoviePlayer moviePlayer = null!;
    public CommonPushButton screenButton = null!;
    public CommonPushButton seekButton = null!;
    public CommonPushButton backButton = null!;

    FileEntry[] movieFiles = [];
    FileEntry? chosen;
    Tweener? menuFade;

    protected override void InitializeOnce()
    {
        ComponentLocator.GetOrNull<SoundManager>()?.StopBGM(-1, .5f);
        movieFiles = RawAsset.GetFileEntries(moviePrefix);
        // Cells compare with the chosen file each time they are filled, so the refresh in
        // PlayMovie moves the mark.
        scroll.Fill<ChoiceCell>(cell =>
            cell.Setup(NameOf(movieFiles[cell.Index]), movieFiles[cell.Index] == chosen, () => PlayMovie(movieFiles[cell.Index])));
        scroll.Setup(movieFiles.Length);
        // Hidden until a movie has been set up, since the button hands that movie's path to the
        // next view.
        seekButton.Node.SetActive(false);
        screenButton.OnClickUp.AddListener(OnClickScreen);
        seekButton.OnClickUp.AddListener(() =>
            ViewDirector.Push(
                "TestMovieSample", new MoviePlayerProperties { MoviePath = moviePlayer.SingleMoviePath, IsLoopMovie = true }));
        backButton.OnClickUp.AddListener(() => CloseView());
    }

    static string NameOf(FileEntry file) => Path.GetFileNameWithoutExtension(file.Path);

    void PlayMovie(FileEntry file)
    {
        moviePlayer.StopMovie();
        BlockTouch();
        ComponentLocator.GetOrNull<CommonOverlayObjects>()?.ShowIndicatorOnly();
        RawAsset.DownloadIfNeeded(file.Path, path =>
        {
            // The indicator and the block are undone before the check below, so a failed download
            // does not leave the view locked.
            ComponentLocator.GetOrNull<CommonOverlayObjects>()?.HideIndicatorOnly();
            UnblockTouch();
            // The view may have been closed during the download, and a null path means there is no
            // file to play.
            if (!moviePlayer.IsAlive() || path is null)
                return;
            (chosen, movieName.Value) = (file, NameOf(file));
            scroll.Refresh();
            seekButton.Node.SetActive(true);
            moviePlayer.SetupPlayer(path, isLoop: true);
            moviePlayer.Play();
            ShowMenu(false);
        });
    }

    void OnClickScreen()
    {
        if (moviePlayer.IsPlaying)
            moviePlayer.PauseOrResume(!moviePlayer.Player.IsPaused);
        // Read after the switch above, so a click that pauses shows the menu and one that resumes
        // hides it.
        ShowMenu(!moviePlayer.IsPlaying || moviePlayer.Player.IsPaused);
    }

    void ShowMenu(bool isShown)
    {
        // A fade still running would end by switching off the menu that is about to be shown.
        menuFade?.Kill();
        menu.SetActive(true);
        menu.Alpha = 1;
        if (!isShown)
            menuFade = menu.FadeTo(0, MenuFadeSeconds).OnComplete(() => menu.SetActive(false));
    }

    protected override void OnUpdate()
    {
        // The back button hides with the menu, so the back key first brings the menu back.
        if (!menu.ActiveInHierarchy && Input.WasPressed(Key.Escape))
            OnClickScreen();
    }
}
