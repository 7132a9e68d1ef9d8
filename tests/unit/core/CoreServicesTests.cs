/*
 * Exercises the locator, the routine runner, time parsing, the tree menu and screenshots in a
 * headless engine. Routines advance only while frames are stepped, so tests that start one wait
 * with RunUntil before they look at its outcome. Errors that a case is expected to cause are
 * collected with TakeErrors and counted.
 */
using Thandry.SharedWarehouse;

namespace Korvane.Tests;

public sealed class CoreServicesTests : EngineTest
{
    [Fact]
    public void LocatorFindsWhatLivesAndReplacesWhatIsDestroyed()
    {
        var first = ComponentLocator.Get<TreeMenu>();
        first.Node.SetActive(false);
        // With the cache emptied, the second Get has to search again and must find the component
        // although its node is inactive.
        ComponentLocator.Clear();
        Assert.Same(first, ComponentLocator.Get<TreeMenu>());
        first.Node.Destroy();
        Assert.Null(ComponentLocator.GetOrNull<TreeMenu>());
        Assert.NotSame(first, ComponentLocator.Get<TreeMenu>());
    }

    /// <summary>
    /// A failed operation still calls back once, with null; only a cancelled one does not call back
    /// at all.
    /// </summary>
    [Theory]
    [InlineData("result", "result", false, 1)]
    [InlineData("other type", null, true, 1)]
    [InlineData("nested error", null, true, 1)]
    [InlineData("cancel", null, true, 0)]
    public void OperationEndsOnce(string end, string? result, bool isError, int callbacks)
    {
        List<string?> calledWith = [];
        var operation = RoutineRunner.Run<string>(Steps(), calledWith.Add);
        RunUntil(() => operation.IsDone);
        // Three more frames give a second callback the chance to show itself.
        Headless.Step(3);
        Assert.Equal((result, isError), (operation.Result, operation.IsError));
        Assert.Equal(Enumerable.Repeat(result, callbacks), calledWith);
        Assert.Equal(end == "nested error" ? 1 : 0, TakeErrors().Count);

        IEnumerator Steps()
        {
            yield return null;
            // A plain 5 is no string and so no valid result. The nested enumerator is lazy: its
            // division by zero throws when the runner advances it, not on this line.
            yield return end switch
            {
                "other type" => 5,
                "nested error" => Enumerable.Range(0, 1).Select(zero => 1 / zero).GetEnumerator(),
                "cancel" => Operation.Cancel,
                _ => end,
            };
        }
    }

    [Fact]
    public void ParallelGroupsDoNotDisturbEachOther()
    {
        List<string> ended = [];
        // The first group needs 9 frames and the second only 3, so the later one must end first;
        // each group has to wait for its own routines alone.
        RoutineRunner.Run([Frames(1), Frames(9)], () => ended.Add("slow"));
        RoutineRunner.Run([Frames(3), Frames(2)], () => ended.Add("quick"));
        RunUntil(() => ended.Count == 2);
        Assert.Equal(["quick", "slow"], ended);

        // An array of nulls yields null once per element, which makes a routine of that many
        // steps.
        static IEnumerator Frames(int count) => new object?[count].GetEnumerator();
    }

    /// <summary>
    /// A text without an offset is taken as +09:00, while 22:08 in UTC becomes 07:08 on the next
    /// day.
    /// </summary>
    [Theory]
    [InlineData("2024-01-05T07:08:09+09:00", "2024-01-05T07:08:09+09:00")]
    [InlineData("2024-07-04T22:08:09Z", "2024-07-05T07:08:09+09:00")]
    [InlineData("2024-01-01 00:00:00", "2024-01-01T00:00:00+09:00")]
    public void ParsedTimesKeepTheirInstant(string text, string expected) =>
        Assert.Equal(expected, text.ParseToDateTime().MoveOffset(9, 0, 0).ToISOString());

    [Fact]
    public void TreeMenuGoesDownAndBackUp()
    {
        var tree = new Node("Menu").Add(new TreeMenu { textBack = new("back"), textClose = new("close") });
        OrderedDictionary<string, Action?> buttons = [];
        // Clearing must be connected before the menu is set: buttons that come back under the same
        // text would make Add throw.
        tree.onClear.AddListener(buttons.Clear);
        tree.onAddItem.AddListener(buttons.Add);
        Texts.Use(key => key);
        var root = new MenuData(tree) { Text = () => "root" };
        root.Add(new MenuData(tree) { Text = () => "sub" });

        tree.SetMenu(root);
        buttons["sub"]!();
        // An open menu lists itself first, and "back" appears only below the root.
        Assert.Equal(["sub", "back", "close"], buttons.Keys);
        buttons["back"]!();
        // Pressing the entry of the open menu itself leaves the root menu showing.
        buttons["root"]!();
        Assert.Equal(["root", "sub", "close"], buttons.Keys);
    }

    [Fact]
    public void ScreenshotIsSavedOrAnswersEmpty()
    {
        var camera = new Node("Camera").Add<CaptureScreen>();
        Assert.True(File.Exists(Shoot().FilePath));

        Directory.Delete(CaptureScreen.SavePath, recursive: true);
        // A file in place of the folder makes saving fail; the answer is then an empty path and
        // one logged error instead of an exception.
        File.WriteAllText(CaptureScreen.SavePath, "in the way");
        Assert.Equal((new CaptureScreen.Result("", null), 1), (Shoot(), TakeErrors().Count));

        CaptureScreen.Result Shoot()
        {
            CaptureScreen.Result? result = null;
            camera.ShotForTempFile(0, shot => result = shot);
            RunUntil(() => result is not null);
            return result!;
        }
    }
}
