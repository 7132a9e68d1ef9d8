using SkiaSharp;

namespace Korvane.Engine;

public enum MovieStatus { Stopped, Preparing, Ready, Playing, Ended, Error }

/// <summary>
/// Plays movie files one after the other. The clock leads: pictures are decoded one ahead on a pool thread, and dropped if they fall
/// behind.
/// </summary>
public sealed class Projector : IDisposable
{
    const float SoundFadeSeconds = .05f;

    readonly SoundPlayer sound = new(SoundBus.Music) { FadeOutSeconds = SoundFadeSeconds };
    string[] files = [];
    Reel[] reels = [];
    Job<Reel[]>? loading;
    PictureDecoder decoder;
    (int Reel, int Frame) beingDecoded, shown;
    int reel;
    double secondsIntoReel;
    int startFrame;
    bool isSeen = true;

    public Projector() => decoder = new(OnDecoded);

    public MovieStatus Status { get; private set; }

    /// <summary>The last picture stays when the movie ends or stops. The projector owns it.</summary>
    public SKImage? Picture { get; private set; }

    /// <summary>Of several files, the first plays once and the others go round.</summary>
    public bool Loops { get; set; }

    /// <summary>Of the pictures; the sound keeps its pace.</summary>
    public float Speed { get; set; } = 1;

    public float Volume { get => sound.Volume; set => sound.Volume = value; }
    public bool IsPaused { get; private set; }

    /// <summary>Of all files together; 0 until it is prepared.</summary>
    public int TotalFrames { get; private set; }

    public double TotalSeconds { get; private set; }

    /// <summary>From 0 to below <see cref="TotalFrames"/>.</summary>
    public int FrameNumber
    {
        get
        {
            var number = reels is [] ? 0 : Due.Frame;
            for (var earlier = 0; earlier < reel; earlier++)
                number += reels[earlier].Frames;
            return number;
        }
    }

    (int Reel, int Frame) Due =>
        (reel, Math.Min((int)(secondsIntoReel / reels[reel].Seconds * reels[reel].Frames + 1e-6), reels[reel].Frames - 1));

    /// <summary>Stops, and takes these files for the next <see cref="Prepare"/>.</summary>
    public void SetFiles(params string[] paths)
    {
        Stop();
        Array.ForEach(reels, static old => old.Dispose());
        (files, reels, reel, TotalFrames, TotalSeconds) = (paths, [], 0, 0, 0);
    }

    /// <summary>Gets the first picture ready in the background, also while nothing updates it. Ends as ready or in error.</summary>
    public void Prepare(int fromFrame = 0)
    {
        Stop();
        (Status, startFrame) = (MovieStatus.Preparing, fromFrame);
        if (reels is not [])
        {
            WindToStart();
            return;
        }
        var paths = files;
        var load = Job.Run(() => paths is [] ? throw new FileNotFoundException("No file is set.") : Array.ConvertAll(paths, Reel.Load));
        loading = load;
        load.WhenDone(() => OnLoaded(load));
    }

    /// <summary>Once it is ready: shows the picture that it will start with.</summary>
    public void ShowFirstPicture()
    {
        if (Status == MovieStatus.Ready && decoder.IsDone)
            ShowDecoded();
    }

    /// <summary>Does nothing unless it is ready.</summary>
    public void Start()
    {
        if (Status != MovieStatus.Ready)
            return;
        ShowFirstPicture();
        Status = MovieStatus.Playing;
        StartSound();
    }

    public void Pause(bool isPaused)
    {
        IsPaused = isPaused;
        SettleSound();
    }

    public void Stop()
    {
        // After the last picture the sound may ring out.
        if (Status != MovieStatus.Ended)
            sound.Stop(SoundFadeSeconds);
        if (!decoder.IsIdle)
        {
            decoder.Abandon();
            decoder = new(OnDecoded);
        }
        (Status, IsPaused, loading) = (MovieStatus.Stopped, false, null);
    }

    /// <summary>Lets go of files and picture. It can be given new files afterwards.</summary>
    public void Dispose()
    {
        SetFiles();
        Picture?.Dispose();
        Picture = null;
    }

    /// <summary>A movie that nobody sees stands still, and so does its sound.</summary>
    internal void SetSeen(bool value)
    {
        isSeen = value;
        SettleSound();
    }

    internal void Update(float seconds)
    {
        if (Status != MovieStatus.Playing || IsPaused || Application.IsPaused)
            return;
        for (secondsIntoReel += seconds * Speed; secondsIntoReel >= reels[reel].Seconds; StartSound())
        {
            if (ReelAfter(reel) is not { } next)
            {
                Status = MovieStatus.Ended;
                return;
            }
            secondsIntoReel -= reels[reel].Seconds;
            reel = next;
        }

        if (Headless.DecodesOnDemand)
            return;
        if (decoder.IsDone && shown != Due)
            ShowDecoded();
        if (decoder.IsIdle && (shown != Due ? Due : FrameAfter(shown)) is { } wanted)
            Decode(wanted);
    }

    internal void CatchUp()
    {
        if (Status is not (MovieStatus.Playing or MovieStatus.Ended) || shown == Due)
            return;
        Picture?.Dispose();
        (Picture, shown) = (reels[reel].Decode(Due.Frame), Due);
    }

    int? ReelAfter(int index) => index + 1 < reels.Length ? index + 1 : Loops ? Math.Min(1, reels.Length - 1) : null;

    (int, int)? FrameAfter((int Reel, int Frame) place) =>
        place.Frame + 1 < reels[place.Reel].Frames ? (place.Reel, place.Frame + 1) : ReelAfter(place.Reel) is { } next ? (next, 0) : null;

    void OnLoaded(Job<Reel[]> load)
    {
        if (loading != load)
            Array.ForEach(load.Result ?? [], static unwanted => unwanted.Dispose());
        else if (load.Error is { } error)
            Fail(error);
        else
        {
            reels = load.Result!;
            (TotalFrames, TotalSeconds) = (reels.Sum(static each => each.Frames), reels.Sum(static each => each.Seconds));
            WindToStart();
        }
    }

    void WindToStart()
    {
        var frame = Math.Clamp(startFrame, 0, TotalFrames - 1);
        for (reel = 0; frame >= reels[reel].Frames; reel++)
            frame -= reels[reel].Frames;
        secondsIntoReel = reels[reel].Seconds * frame / reels[reel].Frames;

        Decode(Due);
    }

    void Decode((int Reel, int Frame) place)
    {
        beingDecoded = place;
        decoder.Start(reels[place.Reel], place.Frame);
    }

    void OnDecoded(Exception? error)
    {
        if (error is not null && Status != MovieStatus.Ended)
            Fail(error);
        else if (Status == MovieStatus.Preparing)
            Status = MovieStatus.Ready;
    }

    void ShowDecoded()
    {
        Picture?.Dispose();
        (Picture, shown) = (decoder.Take(), beingDecoded);
    }

    void StartSound()
    {
        if (reels[reel].Sound is { } track)
            sound.Play(track, secondsIntoReel, isPaused: IsPaused || !isSeen);
    }

    void SettleSound()
    {
        if (IsPaused || !isSeen)
            sound.Pause();
        else
            sound.Resume();
    }

    void Fail(Exception error)
    {
        Stop();
        Status = MovieStatus.Error;
        Log.Warning($"A movie cannot be played: {error.Message}");
    }
}
