/*
 * Tries out pages of the development gallery with clicks, drags, the wheel and two fingers, and
 * checks how their controls answer. Open shows the gallery and lets Turn choose a page; a stop
 * that is already there calls Turn alone. Positions come from the nodes on the screen, so a page
 * has to be open before they are read. The checks go through this class's own Expect, which throws
 * at the first one that fails.
 */
using System.Numerics;
using Pellox.Development;

namespace Korvane.Tour;

/// <summary>The gallery's pages that only show what they can do under a pointer.</summary>
static class HandlingStops
{
    [Stop]
    public static void DevGalleryPicking(GameSession game)
    {
        game.GoToTown();
        Open(game, "Picking");
        var page = Scenes.Find<GalleryPicking>()!;
        game.Click("@filter.all");
        // With all faces chosen, a click on one takes it out again, hence one less than the number
        // of characters.
        game.Click("RoundFace", 1);
        Expect(page.faces.GetSelectFilter().Count() == MasterDataManager.Current.Character.Count() - 1, "all but one are chosen");
        game.Click("3");
        game.Click("bottomButton");
        game.Click("topButton");
        // The label 3 belongs to index 2. The pattern also fails if a second cell is on, and it is
        // read after the bottom and top buttons have been used.
        Expect(page.choices.GetCellList().OfType<ToggleCell>().Where(cell => cell.IsOn).ToList() is [{ Index: 2 }], "the third is on");
        var clicks = 0;
        // Both cards add to one counter, so one report from each makes 2. The clicks land on the
        // pictures inside, which have to pass them on.
        Broker.Default.Subscribe<ExchangeItemThumbnailCellMessage>(_ => clicks++).AddTo(page);
        page.itemButton.Button.OnClickUp.AddListener(() => clicks++);
        PointerScript.Click(page.medal.thumbnail.Node);
        PointerScript.Click(page.itemButton.thumbnail.Node);
        Expect(clicks == 2, "a click on a card's picture is one on the card");
        game.Settle();
        game.Picture();

        Turn(game, "Progress");
        PointAt(game, "Tool", "tool");
        PointAt(game, "cutName", "name");
        Expect(Scenes.Find<WholeNameHint>()!.hint.ActiveSelf, "the whole name shows");
    }

    [Stop]
    public static void DevGalleryGestures(GameSession game)
    {
        game.GoToTitle();
        Open(game, "Gestures");
        var page = Scenes.Find<GalleryGestures>()!;
        var (map, pad) = (PointerScript.CenterOf(page.pinch.Node), PointerScript.CenterOf(page.pad.Node));
        PointerScript.Click(map);
        Expect(game.Shows("@gallery.heard.click"), "a click is heard");
        // Follows the first click without settling, so that the two count as a double click.
        PointerScript.Click(map);
        Expect(game.Shows("@gallery.heard.twice"), "a double click is heard");

        var width = page.picture.Node.Rect.Size.X;
        // The fingers end 2.5 times as far apart as they began, 200 instead of 80, while the check
        // asks for little more than 1.3 times the width.
        Spread(map, from: 40, to: 100);
        Expect(page.picture.Node.Rect.Size.X > width * 1.3f, "two fingers zoom in");
        width = page.picture.Node.Rect.Size.X;
        // The pointer must be over the picture before the wheel turns.
        Input.Move(map);
        Input.TurnWheel(-Vector2.UnitY);
        game.Settle();
        Expect(page.picture.Node.Rect.Size.X < width, "the wheel zooms out");

        PointerScript.Drag(map, map + new Vector2(-200, 120));
        Expect(!page.location.IsTop && !page.location.IsRight, "a drag moves the picture");
        PointerScript.Drag(pad, pad + new Vector2(0, -260));
        Expect(game.Shows("@gallery.heard.top"), "the pad moves it back to the top");

        var (boat, berth) = (game.Find("boat"), new Vector2(520, -240));
        PointerScript.Drag(PointerScript.CenterOf(boat), berth);
        Expect(Vector2.Distance(PointerScript.CenterOf(boat), berth) < 1, "the boat follows");
        game.Picture();
    }

    [Stop]
    public static void DevGalleryCovers(GameSession game)
    {
        game.GoToTitle();
        Open(game, "Covers");
        foreach (var name in new[] { "purchase", "blackout" })
        {
            game.Click($"@gallery.{name}");
            game.Picture(name);
            Headless.Run(2);
        }
        game.Click("@gallery.connect");
        game.Picture("connect");
        game.Click("@dialog_button_cancel");
        game.Click("@gallery.prompts");
        game.Picture("next");
        game.Click("TouchNext");
        game.Back();
        Expect(game.TopViewName == DevGalleryLayer.ViewName && !game.Shows("@prompt.close"), "the back key takes only the prompt");

        game.Click("@gallery.slow");
        game.Press(game.Find("@dialog_button_sell"));
        // Lets a little time pass without settling, to see the dialog still open during its task;
        // Settle then waits for the end.
        Headless.Run(1);
        Expect(game.TopViewName == "CommonDialog", "the dialog waits for its task");
        game.Settle();
        Expect(game.TopViewName == DevGalleryLayer.ViewName, "the dialog closes after its task");

        game.Click("@gallery.footer");
        game.Click("@gallery.collect");
        game.Press(game.Find("@gallery.sparkle"));
        Headless.Step(4);
        game.Picture();
    }

    [Stop]
    public static void DevGalleryOddments(GameSession game)
    {
        game.GoToTown();
        Open(game, "Veils");
        game.Picture("clear");
        game.Click("blurButton");
        game.Press(game.Find("@gallery.veils.fade"));
        Headless.Run(.25f);
        game.Picture("veiled");

        Turn(game, "Odds");
        game.Click("@regulars.collect");
        Expect(game.Shows("@things.received"), "the pack's bonus is collected");
        game.Click("@gallery.odds.short");
        game.Picture("odds");
        game.Click("shortClose");
        Expect(!game.Shows("@prompt.close"), "the short prompt closes");
        game.Click("@gallery.odds.badges");
    }

    static void Open(GameSession game, string page)
    {
        game.Open(DevGalleryLayer.ViewName);
        Turn(game, page);
    }

    /// <summary>
    /// Takes the page's name without "Gallery/", and the gallery must be open already. A name that
    /// no entry has makes First throw.
    /// </summary>
    static void Turn(GameSession game, string page)
    {
        Scenes.FindAll<GalleryEntry>().First(entry => entry.page.Name == $"Gallery/{page}").Node.Get<CommonPushButton>()!.Click();
        game.Settle();
    }

    static void PointAt(GameSession game, string name, string picture)
    {
        Input.Move(PointerScript.CenterOf(game.Find(name)));
        game.Settle();
        game.Picture(picture);
    }

    /// <summary>
    /// Puts finger 0 to the left and finger 1 to the right of the middle and moves them apart in
    /// steps of 5. From 40 to 100 that makes 13 moves, the first of them at the starting point.
    /// With to below from there are no moves, so it cannot pinch.
    /// </summary>
    static void Spread(Vector2 middle, int from, int to)
    {
        Fingers(Input.Press, from);
        for (var reach = from; reach <= to; reach += 5)
            Fingers(Input.Move, reach);
        Fingers(Input.Release, to);

        void Fingers(Action<Vector2, int> report, float reach)
        {
            report(middle - Vector2.UnitX * reach, 0);
            report(middle + Vector2.UnitX * reach, 1);
            // Each pair of positions gets a step of its own, so the game sees the movement and not
            // just its end.
            Headless.Step();
        }
    }

    static void Expect(bool isMet, string what)
    {
        if (!isMet)
            throw new InvalidOperationException($"Expected that {what}.");
    }
}
