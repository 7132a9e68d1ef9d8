/*
 * Pins the exact sequence of messages and layer hooks that the view director's moves produce. A
 * test stacks views with Open, which settles after each push and then empties the log, so Heard
 * holds only what the move under test causes. Most then hand the full expected order to
 * AssertHeard, which settles before comparing; the others settle themselves and check positions or
 * counts. Any added, dropped or swapped line fails the full comparisons.
 */
namespace Korvane.Tests;

/// <summary>The whole order of messages and hooks on each road. Screens are written against it.</summary>
public sealed class ViewOrderTests : ViewTest
{
    [Fact]
    public void Push()
    {
        Open("TownHome");
        Director.Push("TownMember");
        // Before any stepping only this message is out; pausing Home and loading Member happen
        // while AssertHeard settles.
        Assert.Equal(["TransitionEnter Home"], Heard);
        AssertHeard("""
            TransitionEnter Home, ViewPause Home, Home.Pause, Home.Disappear, ViewReady Member, ViewLoadStart Member
            Home.Paused, Member.Initialize, ViewEnter Member, Member.Enter, Member.AppearOnce, Member.Appear
            TransitionExit Home, Member.Entered
            """);
    }

    [Fact]
    public void PopWithAnswer()
    {
        Open("TownHome", "CommonDialog");
        Director.Pop(new Properties { ["button"] = 2 });
        AssertHeard("""
            TransitionEnter CommonDialog, ViewExit CommonDialog, CommonDialog.Exit, CommonDialog.Disappear, CommonDialog.Exited
            ViewResume Home, Home.Resume, Home.Appear, Home.From CommonDialog button=2, TransitionExit CommonDialog, Home.Resumed
            """);
        // Home's node is the only one left, so the dialog's node has gone from the screen.
        Assert.Single(Screen.Node.Children);
    }

    [Fact]
    public void Replace()
    {
        Open("TownHome", "TownMember");
        Director.Replace("TownArchive");
        AssertHeard("""
            TransitionEnter Member, ViewExit Member, Member.Exit, Member.Disappear, Member.Exited
            ViewReady Archive, ViewLoadStart Archive, Archive.Initialize, ViewEnter Archive, Archive.Enter, Archive.AppearOnce
            Archive.Appear, TransitionExit Member, Archive.Entered
            """);
    }

    [Fact]
    public void PopAllBringsANewHome()
    {
        // PopAll opens this name afresh: the old Home gets ViewTerminate, and the new one runs
        // Initialize and Enter instead of Resume.
        Director.HomeViewName = "TownHome";
        Open("TownHome", "TownMember", "TownArchive");
        Director.PopAll();
        AssertHeard("""
            TransitionEnter Archive, ViewExit Archive, Archive.Exit, Archive.Disappear, Archive.Exited
            ViewTerminate Member, ViewTerminate Home, ViewReady Home, ViewLoadStart Home, Home.Initialize
            ViewEnter Home, Home.Enter, Home.AppearOnce, Home.Appear, TransitionExit Archive, Home.Entered
            """);
        Assert.Single(Director.AllViews);
    }

    [Fact]
    public void FourthDeepViewIsRestoredWhilePopupsStayLoaded()
    {
        Open("TownHome", "CommonDialog", "TownMember", "TownArchive", "TownInventory");
        // Bottom to top: Home has lost its layer and the four above keep theirs. PopTo therefore
        // has to load Home again, which is why Initialize and Restore join the usual Resume hooks.
        Assert.Equal([0, 1, 1, 1, 1], Director.Views.Cast<View>().Select(view => view.Layers.Count));
        Director.PopTo("TownHome");
        AssertHeard("""
            TransitionEnter Inventory, ViewExit Inventory, Inventory.Exit, Inventory.Disappear
            ViewTerminate Archive, ViewTerminate Member, ViewTerminate CommonDialog, ViewLoadStart Home, Home.Initialize
            ViewResume Home, Home.Resume, Home.Restore, Home.AppearOnce, Home.Appear, Home.From TownInventory
            TransitionExit Inventory, Home.Resumed, Inventory.Exited
            """);
        Assert.True(Top.IsRestoredView);
    }

    [Fact]
    public void PushBehindAPopWaitsUntilTheLeavingViewHasGone()
    {
        Open("TownHome", "TownMember", "TownArchive", "TownInventory");
        Director.PopTo("TownHome");
        // Called without settling, so the pop is still under way when this push arrives.
        Director.Push("CommonDialog");
        Settle();
        // IndexOf gives -1 for a line never heard, so the lower bound of 0 also fails the test if
        // either line is missing.
        Assert.InRange(Heard.IndexOf("Inventory.Exited"), 0, Heard.IndexOf("TransitionEnter Home"));
    }

    [Fact]
    public void DelayedExitPlaysAfterTheViewBelowIsBack()
    {
        // Keys are scene names, with "Layer" at the end, and must be set before Open builds the
        // scenes. With this tag CommonDialog.Exited comes last, after Home.Resumed; in
        // PopWithAnswer it comes before ViewResume Home.
        Extras["CommonDialogLayer"] = layer => layer.Node.Add(new Tween { Id = BaseView.DelayExitAnimationTag, ToAlpha = 0 });
        Extras["TownHomeLayer"] = layer => layer.Node.Add(new Tween { Id = BaseView.ResumeAnimationTag, FromAlpha = 0, Seconds = 1 });
        Open("TownHome", "CommonDialog");
        Director.Pop();
        AssertHeard("""
            TransitionEnter CommonDialog, ViewExit CommonDialog, CommonDialog.Exit, CommonDialog.Disappear
            ViewResume Home, Home.Resume, Home.Appear, Home.From CommonDialog, TransitionExit CommonDialog
            Home.Resumed, CommonDialog.Exited
            """);
    }

    [Fact]
    public void ResidentsRepeatTransitionsAndHideForViewsThatAskForIt()
    {
        Open("CommonGlobalMenu", "TownHome");
        Director.Push("TownMemberTrainingDialog");
        Settle();
        // Push hears each of these once; with the menu open they are heard twice.
        Assert.Equal(2, Heard.Count(line => line == "TransitionEnter Home"));
        Assert.Equal(2, Heard.Count(line => line == "TransitionExit Home"));
        Assert.Contains("CommonGlobalMenu.Visible False", Heard);
        // The menu was opened first, yet it has no place in the path.
        Assert.Equal("/TownHome/TownMemberTrainingDialog", Director.Url);
    }
}
