/*
 * Drives tweens, sequences, placed tweens and timelines through the headless engine: each test
 * starts something, lets a stated number of seconds pass and then reads the result. Callbacks
 * append words to `heard`, so one comparison checks which of them ran, how often and in what
 * order. `To` animates the plain field `value`. Both fields belong to the instance, and xUnit
 * makes a new one for each case, so they start empty and at zero.
 */
namespace Korvane.Tests.Engine;

public sealed class MotionTests : EngineTest
{
    readonly List<string> heard = [];
    float value;

    /// <summary>
    /// Yoyo with two passes runs 0 to 10 and back to 0; Incremental with three passes adds 10 each
    /// time and ends on 30.
    /// </summary>
    [Theory]
    [InlineData(1, LoopType.Restart, 10)]
    [InlineData(2, LoopType.Yoyo, 0)]
    [InlineData(3, LoopType.Incremental, 30)]
    public void ATweenEndsOnItsExactValueAfterDelayAndAllPasses(int loops, LoopType type, float end)
    {
        var tween = To(10, 0.5f).SetDelay(0.25f).SetLoops(loops, type).OnStep(() => heard.Add("step")).OnComplete(() => heard.Add("end"));
        // 0.2 s is still inside the 0.25 s delay. The next run brings the clock to 0.3 + 0.5 ×
        // loops, which is 0.05 s past the end.
        Headless.Run(0.2f);
        Assert.Equal(0, value);
        Headless.Run(0.1f + 0.5f * loops);
        Assert.Equal((end, false), (value, tween.IsPlaying));
        Assert.Equal([.. Enumerable.Repeat("step", loops), "end"], heard);
    }

    [Fact]
    public void ASequenceRestartsFromItsFirstValuesAndCompletesWithoutInnerCallbacks()
    {
        var sequence = new Sequence().Append(To(10, 0.2f)).AppendCallback(() => heard.Add("between")).Append(To(30, 0.2f))
            .OnComplete(() => heard.Add("end")).Keep();
        Headless.Run(0.5f);
        Assert.Equal(30, value);

        sequence.Restart();
        Assert.Equal(0, value);
        sequence.Complete();
        Assert.Equal(30, value);
        // The first run gives "between" and "end". Completing the restarted sequence adds only the
        // second "end", because `Complete` jumps over the inner callback.
        Assert.Equal(["between", "end", "end"], heard);
    }

    [Fact]
    public void ATweenGoesOnWhileItsTargetIsHiddenAndIsDroppedWithIt()
    {
        var node = new Node("toast");
        node.FadeTo(0, 1).OnComplete(() => heard.Add("end"));
        node.SetActive(false);
        Headless.Run(0.5f);
        Assert.InRange(node.Alpha, 0.1f, 0.9f);
        node.Destroy();
        // This second would carry the fade past its end, so the empty list shows that the
        // completion callback went with the node.
        Headless.Run(1);
        Assert.Empty(heard);
    }

    [Fact]
    public void APlacedTweenShowsItsStartAtOnceAndReportsBeingRewound()
    {
        var tween = new Node("sheet").Add(new Tween { Id = "in, open", FromY = 24, FromAlpha = 0, Delay = 0.1f });
        tween.Rewound.AddListener(() => heard.Add("rewound"));
        tween.Play("open");
        Assert.Equal((new Vector2(0, -24), 0f, true), (tween.Node.Rect.Offset, tween.Node.Alpha, tween.IsPlaying));
        Headless.Run(0.5f);
        Assert.Equal((Vector2.Zero, 1f, false), (tween.Node.Rect.Offset, tween.Node.Alpha, tween.IsPlaying));
        tween.PlayBackward();
        Headless.Run(0.5f);
        // `Single` also fails if the forward run had already reported a rewind.
        Assert.Equal((0f, "rewound"), (tween.Node.Alpha, heard.Single()));
    }

    [Theory]
    [InlineData("played", "start, middle, stopped")]
    [InlineData("skipped", "start, stopped")]
    [InlineData("frozen", "start, middle, stopped")]
    [InlineData("paused by its own clip", "start, middle, stopped")]
    public void ATimelineEndsInTheSamePictureHoweverItGetsThere(string way, string calls)
    {
        var screen = new Node("screen");
        var (logo, menu) = (new Node("logo", screen), new Node("menu", screen));
        var timeline = new Node("intro", screen).Add<Timeline>();
        timeline.Clips =
        [
            Says("start", 0), new FadeIn { Seconds = 0.5f, Target = logo }, Says("middle", 0.6f),
            new Animate { At = 0.7f, Seconds = 0.3f, ToAlpha = 0.5f, Target = logo }, new Show { At = 0.8f, Target = menu },
        ];
        timeline.Stopped.AddListener(() => heard.Add("stopped"));
        if (way == "paused by its own clip")
            ((Call)timeline.Clips[2]).Reached.AddListener(timeline.Pause);

        timeline.Play();
        Assert.Equal((0f, false), (logo.Alpha, menu.ActiveSelf));
        Headless.Run(0.2f);
        // Jumping to the end passes over the clip at 0.6 s, so "middle" is not heard here, yet
        // both nodes must look as if everything had run.
        if (way == "skipped")
            timeline.Time = timeline.Duration;
        screen.SetActive(way != "frozen");
        Headless.Run(2);
        screen.SetActive(true);
        timeline.Resume();
        Headless.Run(1);

        // The duration of 1 comes from the clip that starts at 0.7 s and lasts 0.3 s.
        Assert.Equal((0.5f, true, 1d, calls), (logo.Alpha, menu.ActiveSelf, timeline.Time, string.Join(", ", heard)));
    }

    Tweener To(float end, float seconds) => Tweens.To(null, () => value, next => value = next, end, seconds);

    Call Says(string word, float at)
    {
        var call = new Call { At = at };
        call.Reached.AddListener(() => heard.Add(word));
        return call;
    }
}
