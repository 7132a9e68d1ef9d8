/*
 * Builds small timelines from clip text, plays them for set times and compares the messages they
 * publish. The constructor writes each message id into Heard, and callbacks add "done" to the same
 * list, so its order shows the order of events. AssertHeard checks that list and starts it afresh,
 * which lets one test check several stretches of time. A control clip and faders are checked on
 * the objects they drive.
 */
using Pellox.Timelines;

namespace Korvane.Tests;

public sealed class TimelineTests : WidgetTest
{
    public TimelineTests() => Broker.Default.Subscribe<UITimelineMessage>(message => Heard.Add(message.MessageId));

    /// <summary>
    /// The section runs from 1 s to 5 s. The first message comes at .5 s, outside it, and does
    /// nothing. The second comes at 1.5 s and jumps to the end: "inside" at 3 s stays silent, while
    /// "end" at 5 s is still published.
    /// </summary>
    [Fact]
    public void ASkipSilencesOnlyTheSectionThatIsPlaying()
    {
        var timeline = Make("""
            - SkipTimelineClip at=1 seconds=4
            - PublishMessageClip at=3 messageId=inside
            - PublishMessageClip at=5 messageId=end
            """);
        TimelinePlayer.PlayEffect(timeline, () => Heard.Add("done"));
        Headless.Run(0.5f);
        Broker.Default.Publish(new SkipTimelineMessage());
        Headless.Run(1);
        AssertHeard("");
        Broker.Default.Publish(new SkipTimelineMessage());
        Headless.Step(3);
        AssertHeard("end done");
    }

    /// <summary>
    /// The marker is at .5 s and the jump at 1 s, so jumps fall at 1 s and 1.5 s of playing time.
    /// Each repeats "round" and, through isLoopReset, "long", whose span covers the marker; then
    /// the count follows. The exit at 1.7 s lets the timeline pass its next jump and reach "out".
    /// The second run must not inherit that exit.
    /// </summary>
    [Fact]
    public void ALoopRepeatsUntilItsExitAndAFreshStartLoopsAgain()
    {
        var timeline = Make("""
            - TimeMachineClip at=.5 markerLabel=a
            - PublishMessageClip at=.5 messageId=round
            - PublishMessageClip seconds=.9 messageId=long isLoopReset
            - TimeMachineClip at=1 action=jumpToMarker markerToJumpTo=a
            - PublishMessageClip at=1 messageId=out
            """);
        Broker.Default.Subscribe<TimeMachineCountMessage>(message => Heard.Add($"{message.Count}"));
        for (var run = 0; run < 2; run++)
        {
            timeline.Replay();
            Headless.Run(1.7f);
            Broker.Default.Publish(new TimeMachineExitMessage(true));
            Headless.Run(1);
            AssertHeard("long round round long 1 round long 2 out");
        }
    }

    [Fact]
    public void RandomPlayGoesThroughWholeSegmentsForEver()
    {
        var timeline = Make("""
            - RandomPlayClip seconds=.1
            - RandomPlayClip at=.1 seconds=.1
            - PublishMessageClip at=.05 messageId=a
            - PublishMessageClip at=.15 messageId=b
            """);
        timeline.Play();
        Headless.Run(8);
        Assert.True(timeline.IsPlaying);
        Assert.Equal(["a", "b"], Heard.Distinct().Order());
        // Segments of .1 s fit 80 times into 8 s. The lower bound leaves room for steps lost at
        // each jump.
        Assert.InRange(Heard.Count, 55, 80);
    }

    /// <summary>
    /// The first group lasts until "held" has run its one second, though its hold has no end of its
    /// own. The empty group takes no time, so "last" starts at about 1 s and is done before 1.3 s.
    /// PlayOnActivation must not make it sound twice.
    /// </summary>
    [Fact]
    public void GroupsFollowEachOtherAndAHoldCountsByItsLength()
    {
        var (quick, held) = (Make("- PublishMessageClip at=.2 messageId=quick"), Make("- PublishMessageClip at=.8 messageId=held"));
        var last = Make("- PublishMessageClip seconds=.1 messageId=last");
        (held.Wrap, held.Seconds, last.PlayOnActivation) = (WrapMode.Hold, 1, true);
        TimelinePlayer.PlayEffects([[quick, held], [], [last]], () => Heard.Add("done"));
        Headless.Run(0.9f);
        AssertHeard("quick held");
        Headless.Run(0.4f);
        AssertHeard("last done");
    }

    /// <summary>
    /// A track within a group answers to the group's name alone: "horn" does not wake "cheer",
    /// although its track has that name. The track without a name plays in both cases.
    /// </summary>
    [Theory]
    [InlineData("win", "cheer always")]
    [InlineData("horn", "horn always")]
    public void OnlyTheNamedGroupsAndLoneTracksPlay(string name, string expected)
    {
        TimelinePlayer.PlayWithMute(Make("""
            - PublishMessageClip group=win track=horn messageId=cheer
            - PublishMessageClip track=horn messageId=horn
            - PublishMessageClip messageId=always
            """), [name]);
        Headless.Step(2);
        AssertHeard(expected);
    }

    [Fact]
    public void AControlClipDrivesTheObjectBoundToIt()
    {
        var inner = Make("- PublishMessageClip at=.3 messageId=inner");
        var outer = Make("- Control name=act at=.5 seconds=.5");
        // The clip finds its object by the name "act". The object is off before .5 s and after 1
        // s, and its own message at .3 s falls at .8 s of the outer timeline.
        BindClipTimeline.Bind(outer, [new("act", inner.Node)]);
        outer.Play();
        Headless.Run(0.4f);
        Assert.False(inner.Node.ActiveSelf);
        Headless.Run(0.5f);
        Assert.True(inner.Node.ActiveSelf);
        Headless.Run(0.5f);
        AssertHeard("inner");
        Assert.False(inner.Node.ActiveSelf);
    }

    /// <summary>
    /// The clips overlap from 2 s to 3 s, fading from 1 to 0, so 2.75 s gives .25. Before and after
    /// the clips the group's own .5 applies, which is why it is set before Play.
    /// </summary>
    [Theory]
    [InlineData(0.5, 0.5f)]
    [InlineData(1.5, 1)]
    [InlineData(2.75, 0.25f)]
    [InlineData(4.5, 0.5f)]
    public void FadersBlendOverTheGroupsOwnOpacity(double time, float alpha)
    {
        var timeline = Show<Timeline>("""
            Test: Box + CanvasGroup + Timeline seconds=5
              - CanvasGroupFaderClip at=1 seconds=2 target=self alpha=1 blendOut=1
              - CanvasGroupFaderClip at=2 seconds=2 target=self alpha=0 blendIn=1
            """);
        var group = timeline.Node.Get<CanvasGroup>()!;
        group.Alpha = 0.5f;
        timeline.Play();
        Headless.Run((float)time);
        Assert.Equal(alpha, group.Alpha, 0.02f);
    }

    /// <summary>
    /// Line breaks gain two spaces so that each clip sits beneath the Test node.
    /// </summary>
    static Timeline Make(string clips) => Show<Timeline>($"Test: Box + Timeline\n  {clips.ReplaceLineEndings("\n  ")}");
}
