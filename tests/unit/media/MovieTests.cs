/*
 * Checks the movie player with small movies that the tests write themselves. Write gives each
 * picture a red value that tells its number, and ShownFrame reads that number back from the
 * picture on show. Start sets up the files, plays them and waits for the play event; Listen then
 * moves time on. The constructor records play and complete in one list, so the tests can check
 * their order as well.
 */
using Pellox.Movies;
using SkiaSharp;

namespace Korvane.Tests;

public sealed class MovieTests : SoundTest
{
    const int Frames = 10;
    /// <summary>
    /// Ten frames reach 9 × 20 = 180, which fits into one byte of colour.
    /// </summary>
    const int RedPerFrame = 20;

    readonly MoviePlayerBase movie;
    readonly List<string> events = [];

    public MovieTests()
    {
        movie = new Node("Movie").Add<MoviePlayerBase>();
        movie.onPlay.AddListener(_ => events.Add("play"));
        movie.onComplete.AddListener(() => events.Add("complete"));
    }

    int ShownFrame
    {
        get
        {
            using var pixels = SKBitmap.FromImage(movie.Target.Texture);
            // Whole division gives the frame back: red 140 is frame 7.
            return pixels.GetPixel(0, 0).Red / RedPerFrame;
        }
    }

    [Fact]
    public void ItShowsEveryFrameEndsOnTheLastAndCanBePlayedAgain()
    {
        Start(false, Write("once"));
        var shown = new List<int>();
        // A frame lasts a tenth of a second and is looked at about six times, so none can slip by
        // unseen. Distinct keeps the order of first sight, so frames out of order would fail too.
        while (!events.Contains("complete"))
        {
            shown.Add(ShownFrame);
            Listen(1 / 60.0);
        }
        Listen(.2);
        Assert.Equal(Enumerable.Range(0, Frames), shown.Distinct());
        Assert.Equal(Frames - 1, ShownFrame);

        // Plays again without a new setup, which must bring a second pair of events.
        movie.Play();
        Listen(1.5);
        Assert.Equal(["play", "complete", "play", "complete"], events);
    }

    [Theory]
    [InlineData(1, true, 2, .5f)]
    [InlineData(1, false, 5, .1f)]
    [InlineData(2, true, 1, .75f)]
    public void LoopsAreCountedAndASequenceGoesRoundWithoutItsFirstFile(int files, bool ignoresTimeScale, int loops, float progress)
    {
        (Time.Scale, movie.ignoreTimeScale) = (2, ignoresTimeScale);
        // Each file lasts one second and time runs at double speed. After 2.56 seconds a movie
        // that ignores the scale is in its third round at frame 5; one that follows it has played
        // 5.12 seconds. With two files only the second repeats, so the third second is round 1,
        // and half of file two of two is .75.
        Start(true, [.. Enumerable.Range(0, files).Select(index => Write($"loop{index}"))]);
        Listen(2.56);

        Assert.Equal((loops, progress), (movie.LoopCount, movie.Progress));
    }

    [Fact]
    public void PictureAndSoundStandStillTogether()
    {
        Mixer.HasOutput = true;
        Start(true, Write("sounding"));
        // Three ways to hold a movie: its own pause, a pause of the whole app, and switching its
        // node off.
        Action<bool>[] holds = [isHeld => movie.PauseOrResume(isHeld), Application.SetPaused, isHeld => movie.Node.SetActive(!isHeld)];
        foreach (var hold in holds)
        {
            Listen(.1);
            Assert.Equal(1, Share(Listen(.1), Low), .05);
            hold(true);
            // The sound needs a moment to fade, so silence is demanded only after it.
            Listen(.05);
            var frame = movie.Player.FrameNumber;
            // Tuple items are evaluated from left to right, so the frame number is read after 0.35
            // seconds of listening, in which more than three frames would have passed.
            Assert.Equal((0, frame), (Listen(.35).Max(Math.Abs), movie.Player.FrameNumber));
            hold(false);
        }
    }

    [Fact]
    public void WhileItGoesRoundItMakesNoGarbage()
    {
        Start(true, Write("round"));
        // Setup and start may allocate and stay outside the measurement; only the running loop
        // must not.
        Assert.Equal(0, Allocation.Of(() => Headless.Step(60)));
    }

    [Fact]
    public void ItStartsAtAnyFrameAlsoWhereTheEncoderHasJoinedStillOnes()
    {
        // Four equal pictures in a row may be stored as one longer frame. Counting stored frames
        // would then miss the seventh picture and give a total below ten.
        movie.SetupPlayer(Write("seek", stillFrames: 4), false);
        movie.Player.Prepare(fromFrame: 7);
        RunUntil(() => movie.IsReady);
        movie.PrepareForRendering();
        Headless.Step();

        Assert.Equal((7, Frames), (ShownFrame, movie.Player.TotalFrames));
    }

    [Theory]
    [InlineData(true, "error")]
    [InlineData(false, "complete")]
    public void ADamagedFileIsReportedSoThatNobodyWaits(bool listensForErrors, string told)
    {
        var path = Write("cut");
        // Only the first 40 bytes are left, too few for a movie.
        File.WriteAllBytes(path, File.ReadAllBytes(path)[..40]);
        // With a listener for errors, error is the only event. Without one the player reports
        // complete instead, so that code waiting for the end goes on.
        if (listensForErrors)
            movie.onError.AddListener(() => events.Add("error"));
        movie.SetupPlayer(path, false);
        movie.Play();
        Listen(.5);

        Assert.True(movie.IsError);
        Assert.Equal([told], events);
    }

    void Start(bool isLoop, params string[] paths)
    {
        movie.SetupPlayer(paths, isLoop);
        movie.Play();
        // Waits until play is the only event so far, so the list has to be empty when this is
        // called.
        RunUntil(() => events is ["play"]);
    }

    /// <summary>One second of a low tone, and frames that tell their number by their red.</summary>
    static string Write(string name, int stillFrames = 0)
    {
        SKBitmap[] pictures = [.. Enumerable.Range(0, Frames).Select(_ => new SKBitmap(8, 8))];
        foreach (var (index, picture) in pictures.Index())
            picture.Erase(new SKColor((byte)(index < stillFrames ? 0 : index * RedPerFrame), 0, 0));
        // Lossless, because a compressed red could be read back as a neighbouring frame.
        using var frames = SKWebpEncoder.EncodeAnimated(
            Array.ConvertAll(pictures, picture => new SKWebpEncoderFrame(picture.PeekPixels(), TimeSpan.FromSeconds(1.0 / Frames))),
            new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 0));
        // The encoder reads straight from the bitmaps' memory, so they may be released only after
        // it has finished.
        Array.ForEach(pictures, picture => picture.Dispose());
        File.WriteAllBytes(FileOf(name), Reel.Write(frames!.ToArray(), Tone(name, Low, seconds: 1)));
        return FileOf(name);
    }
}
