/*
 * Walks through the development gallery and saves pictures of its pages, notices and choosers. The
 * stops enter through Open, which goes to the title screen first and returns the gallery's layer,
 * except DevGalleryChoosing, which opens it from the town. No values are compared; the pictures
 * are the outcome.
 */
using Pellox.Development;

namespace Korvane.Tour;

static class GalleryStops
{
    [Stop]
    public static void DevGallery(GameSession game)
    {
        foreach (var entry in Open(game).contents.Buttons)
        {
            // Not by pointer: it may be scrolled out of sight.
            entry.Click();
            game.Settle();
            // Keeps the last part of the page's name, so "a/b/Joins" would be saved as "Joins".
            game.Picture(Path.GetFileName(entry.Node.Get<GalleryEntry>()!.page.Name));
        }
        game.Back();
    }

    [Stop]
    public static void DevGalleryNotices(GameSession game)
    {
        Open(game);
        game.Click("@gallery.notices");
        foreach (var name in new[] { "notice", "question", "three", "scrolls", "tabs", "tip" })
        {
            game.Click($"@gallery.{name}");
            game.Picture(name);
            game.Back();
        }
        game.Click("@gallery.titled");
        game.Picture("toast");
    }

    [Stop]
    public static void DevGalleryChoosing(GameSession game)
    {
        game.GoToTown();
        game.Open(DevGalleryLayer.ViewName);
        game.Click("@gallery.filter");
        game.Click("@unit_element_type_ice");
        game.Picture("filter");
        game.Click("@gallery.sort");
        // Two cells are enough to show a sort with more than one toggle pressed.
        foreach (var cell in game.Layer<DevGalleryLayer>().pageArea.GetAllBelow<SelectorToggleCell>().Take(2))
            game.Click(cell);
        game.Picture("sort");
    }

    [Stop]
    public static void DevGalleryJoins(GameSession game)
    {
        // Found by the end of its name, whatever folder precedes it; First throws if no page
        // matches.
        Open(game).contents.Buttons.First(entry => entry.Node.Get<GalleryEntry>()!.page.Name.EndsWith("Joins")).Click();
        game.Settle();
        game.Click("@dev.sandbox.joins.knack");
        game.Click("@dev.sandbox.joins.prop");
        Headless.Run(1);
        game.Picture();
    }

    static DevGalleryLayer Open(GameSession game)
    {
        game.GoToTitle();
        game.Open(DevGalleryLayer.ViewName);
        return game.Layer<DevGalleryLayer>();
    }
}
