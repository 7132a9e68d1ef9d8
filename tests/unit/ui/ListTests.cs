/*
 * Checks the scrolling lists and the carousel built on them, which fill a few cells again and
 * again for the lines in view. ShowList records the index of each cell as it is filled, so
 * AssertHeard tells which lines were filled since the last check. Setup gives the number of lines,
 * and the scroll calls or drags then move the view over them.
 */
using Pellox.Common;
using Pellox.Development;

namespace Korvane.Tests;

public sealed class ListTests : WidgetTest
{
    /// <summary>
    /// Added below a list's own line as the pattern of its cells, 92 units high.
    /// </summary>
    const string Cell = "\n  Box x92 + GalleryCell\n    Text";

    [Fact]
    public void OnlyLinesThatComeIntoViewAreFilledAndNoCellIsMadeForThem()
    {
        var list = ShowList("List 400x300");
        list.Setup(10_000);
        AssertHeard("0 1 2 3");
        list.Settings.OnCellCreated.AddListener(_ => Heard.Add("made"));

        list.ScrollToPosition(100);
        AssertHeard("4");
        list.ScrollToTop();
        AssertHeard("0");
        list.ScrollToViewIndex(5000);
        AssertHeard("5000 5001 5002 5003");
        Assert.Equal(list.Node.Rect.CanvasBounds.Max.Y, list.GetCellList()[0].Node.Rect.CanvasBounds.Max.Y, 0.1);

        list.Setup(6);
        AssertHeard("2 3 4 5");
        list.Setup(1);
        list.ScrollToPosition(50);
        Assert.Equal(0, list.StartDistance);
        list.Clear();
        Assert.Empty(list.Node.GetAllBelow<GalleryCell>(includeInactive: true));
    }

    [Fact]
    public void ColumnsShareTheWidthAndFollowIt()
    {
        var list = ShowList("List 316x300 viewLineCount=3");
        list.Setup(10);
        Assert.Equal(10, list.GetCellList().Count(cell => cell.Node.ActiveSelf));
        // Three columns share 316 units as 3×100 plus two gaps of 8, so column 2 starts at 216. At
        // 616 units the same sum leaves 200 for each.
        Assert.Equal(new Vector2(216, -200), list.ScrollSize.GetCellPosition(2, 2));
        list.Node.Rect.Width = 616;
        Headless.Step();
        Assert.Equal(200, list.GetCellList()[0].Node.Rect.Size.X);
    }

    [Fact]
    public void RowsOfManyHeightsAlwaysCoverTheView()
    {
        var list = ShowList("List 400x300 mode=variable spacing=0,0 padding=0");
        // In each twenty lines fifteen are 20 high and five are 180, so the number of cells needed
        // changes a lot on the way. The step of 170 is shorter than a tall line, so none is jumped
        // over.
        list.Settings.AsVariableScrollSize()!.Setup(Enumerable.Range(0, 200).Select(index => new Vector2(0, index % 20 < 15 ? 20 : 180)));
        var view = list.Node.Rect.CanvasBounds;
        for (var position = 0; position < list.EndPosition; position += 170)
        {
            list.ScrollToPosition(position);
            var cells = list.GetCellList().ConvertAll(cell => cell.Node.Rect.CanvasBounds);
            Assert.True(cells[0].Max.Y >= view.Max.Y && cells[^1].Min.Y <= view.Min.Y, $"A gap at {position}.");
        }
    }

    [Fact]
    public void EachArrivalAtAnEndIsReportedOnce()
    {
        // Made without ShowList, whose fill records would mix with the two words heard here.
        var list = Show<InfiniteGridScroll>("List 400x300" + Cell);
        Hear(list.Settings.OnScrollToStartPosition, "start");
        Hear(list.Settings.OnScrollToEndPosition, "end");
        list.Setup(4);
        foreach (var way in new[] { 140, -140 })
        {
            PointerScript.Drag(default, new Vector2(0, way));
            Headless.Run(2);
        }
        AssertHeard("end start");
    }

    [Fact]
    public void CarouselTurnsWithoutEndBySwipeTimerAndTheShorterWay()
    {
        var carousel = Show<GalleryCarousel>("Box 400x100 + GalleryCarousel\n  Carousel\n    Box + GalleryCell\n      Text\n  Dots");
        carousel.FixedScroll.OnEndMove.AddListener((from, to) => Heard.Add($"{from}>{to}"));
        PointerScript.Drag(new(0, 30), new(30, 30), frames: 4);
        Headless.Run(1);
        Assert.Equal(4, carousel.CurrentIndex);
        // The moves are reported with unwrapped indices: the swipe back from 0 ends at -1, which
        // is page 4. Page 1 is then two steps ahead rather than three back, hence -1>1, and the
        // timer adds 1>2 within the four seconds.
        carousel.MoveIndex(1);
        Headless.Run(4);
        AssertHeard("0>-1 -1>1 1>2");
        var front = carousel.InfiniteGridScroll.GetCellList().Single(cell => cell.Node.Rect.Contains(default));
        Assert.Equal(2, front.Index);

        // The second finds the page still turning.
        for (var flick = 0; flick < 2; flick++)
            PointerScript.Drag(new(30, 30), new(0, 30), frames: 4);
        Headless.Run(1);
        Assert.Equal(4, carousel.CurrentIndex);

        // A single page has nowhere to turn, so the timer leaves it alone and the dots are hidden.
        carousel.Set(1);
        Headless.Run(4);
        Assert.Equal((0, false), (carousel.CurrentIndex, carousel.Lamps!.Node.ActiveSelf));
    }

    InfiniteGridScroll ShowList(string line)
    {
        var list = Show<InfiniteGridScroll>(line + Cell);
        list.Fill<GalleryCell>(cell => Heard.Add($"{cell.Index}"));
        return list;
    }
}
