/*
 * Plays one file or a row of files on a bare projector with a seek slider and a status line.
 * Playing takes two steps: PlayFrom prepares a frame and sets a flag, and OnUpdate starts the
 * player once it is ready. The play button, the slider and the first appearance all take this
 * path.
 */
namespace Pellox.Development;

/// <summary>The bare projector: start, stop, pause, seek and progress.</summary>
public sealed class TestMovieSampleLayer : ViewLayer<MoviePlayerProperties>
{
    public MovieImage movieController = null!;
    public CommonPushButton playButton = null!;
    public CommonPushButton pauseButton = null!;
    public CommonPushButton backButton = null!;
    public SliderTrack seekSlider = null!;
    public Text statusText = null!;
    public float fadeDuration = .3f;

    (MovieStatus, int)? shown;
    bool startsWhenReady;

    Projector Player => movieController.Player;

    protected override void InitializeOnce()
    {
        movieController.Node.Alpha = 0;
        playButton.OnClickUp.AddListener(PlayOrStop);
        pauseButton.OnClickUp.AddListener(() => Player.Pause(!Player.IsPaused));
        backButton.OnClickUp.AddListener(() => CloseView());
        // At 0.25 of 800 frames, this prepares frame 200.
        seekSlider.ValueChanged.AddListener(() => PlayFrom((int)(seekSlider.Value * Player.TotalFrames)));
    }

    protected override void OnLayerAppearOnce()
    {
        // An array with one path or none is passed over in favour of MoviePath.
        Player.SetFiles(Properties.MoviePathArray.Length > 1 ? Properties.MoviePathArray : [Properties.MoviePath]);
        Player.Loops = Properties.IsLoopMovie || Properties.IsAppendRepeatedly;
        Player.Volume = ComponentLocator.GetOrNull<SoundManager>()?.BgmMainVolume ?? 1;
        PlayFrom(0);
    }

    protected override void OnUpdate()
    {
        if (startsWhenReady && Player.Status == MovieStatus.Ready)
        {
            // Cleared first, so each call to PlayFrom starts the player once.
            startsWhenReady = false;
            Player.Start();
            movieController.Node.FadeTo(1, fadeDuration);
        }
        // Nothing has been shown at first, so the first update always writes.
        if (shown == (Player.Status, Player.FrameNumber))
            return;
        shown = (Player.Status, Player.FrameNumber);
        statusText.Value = $"{Player.Status}  {Player.FrameNumber} / {Player.TotalFrames}";
        // Only while playing, so the slider keeps the place the user chose while the player
        // prepares.
        if (Player.Status == MovieStatus.Playing)
            seekSlider.SetSilently((float)Player.FrameNumber / Player.TotalFrames);
    }

    void PlayOrStop()
    {
        // The player stops only after the picture has faded out.
        if (Player.Status == MovieStatus.Playing)
            movieController.Node.FadeTo(0, fadeDuration).OnComplete(Player.Stop);
        else
            PlayFrom(0);
    }

    void PlayFrom(int frame)
    {
        Player.Prepare(frame);
        startsWhenReady = true;
    }
}
