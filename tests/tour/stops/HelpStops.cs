/*
 * Drives the help, contact and sheet screens through a GameSession: each stop goes to its screen,
 * clicks through it and takes named pictures for the tour. The two contact stops share OpenContact
 * as their way in and ExpectANewDevice as their way out. What sets them apart is IsDeleted, which
 * asks the stored game whether a player has asked for deletion.
 */
using Korvane.Network.Entities;
using Pellox.AppConfigurations;

namespace Korvane.Tour;

static class HelpStops
{
    [Stop]
    public static void CommonHelpDialog(GameSession game)
    {
        game.GoToTown();
        game.Click("help");
        game.Picture();
        // Flattens the secondary menus of the TownHome topics into one list. At least one of them
        // must contain a tertiary menu, since Last throws when nothing matches.
        var entries = MasterDataManager.Current.HelpPrimaryMenu.Where(topic => topic.ViewName == "TownHome")
            .SelectMany(topic => topic.SecondaryMenus);
        var boxed = entries.Last(entry => entry.IsContainsTertiaryMenu);
        game.Click(boxed.TitleName);
        game.WaitFor(() => game.Shows(boxed.Sentence), "the entry's text");
        game.Picture("entry");
        game.Back();
        game.Open("CommonHelpDialog");
        game.Picture("empty");
    }

    [Stop]
    public static void SheetsThatOnlyTell(GameSession game)
    {
        SpendingStops.OpenGallery(game);
        game.Picture();
        SpendingStops.Look(game, "help", "soon", "notice");
        game.Click("@devsheets.genesis");
        game.Picture("genesis");
        game.Click("@genesis.monthly");
        game.Picture("monthly");
        game.Back();
        game.Click("@devsheets.players");
        game.Picture("players");
    }

    [Stop]
    public static void CommonContactDialog(GameSession game)
    {
        OpenContact(game);
        game.Picture();
        Uri? opened = null;
        // The launcher is swapped for one that only records the address, so the click can be
        // checked without opening a browser. It is set back to null right after the click.
        Browser.Launcher = address => opened = address;
        game.Click("contactButton");
        Browser.Launcher = null;
        game.Expect(opened is not null, "the contact form has opened");
        var device = AppService.GetDeviceId();
        game.Click("deletePlayerButton");
        game.Picture("first");
        game.Click("@dialog_button_ok");
        game.Click("@dialog_button_ok");
        game.Picture("second");
        game.Click("checkBoxButton");
        game.Click("@dialog_button_ok");
        game.Picture("last");
        // The same last question is answered twice: cancel must leave the device id and the
        // account as they were, and only then does OK delete.
        game.Click("@dialog_button_cancel");
        game.WaitFor(() => AppService.GetDeviceId() == device && !IsDeleted(game), "nothing to have happened");
        game.Click("@dialog_button_ok");
        game.Click("@dialog_button_ok");
        game.WaitFor(() => IsDeleted(game), "the deletion");
        ExpectANewDevice(game, device);
    }

    [Stop]
    public static void ResetOfTheDevice(GameSession game)
    {
        OpenContact(game);
        var device = AppService.GetDeviceId();
        game.Click("resetPlayerButton");
        game.Click("@dialog_button_ok");
        game.Click("checkBoxButton");
        game.Picture();
        game.Click("@dialog_button_ok");
        ExpectANewDevice(game, device);
        // Unlike a deletion, a reset gives the device a new id but leaves no request for deletion
        // on the stored player.
        game.WaitFor(() => !IsDeleted(game), "the account to stay on the server");
    }

    static void OpenContact(GameSession game)
    {
        game.GoToTown();
        game.Click("@menu.more");
        game.Click("@menu.more.contact");
    }

    static void ExpectANewDevice(GameSession game, string? oldDevice)
    {
        Headless.Run(70);
        game.Back();
        game.Picture("done");
        // Planted before the return to the title. Once the key is gone, the settings were really
        // cleared and not just the device id replaced.
        Settings.SetInt("leftOver", 1);
        game.Press(game.Find("@BackToTitle-Title"));
        game.WaitFor(() => AppService.GetDeviceId() is { } device && device != oldDevice, "a new device");
        game.WaitFor(() => game.IsAtTitle, "the title");
        game.WaitFor(() => PlayerEntity.PlayerId is "" && !Settings.HasKey("leftOver"), "nothing to be left");
        game.Picture("title");
    }

    static bool IsDeleted(GameSession game)
    {
        var isDeleted = false;
        // The callback copies its finding into the local, so each poll by WaitFor reads the stored
        // players afresh.
        game.Services.Game.Edit(saved => isDeleted = saved.Players.Exists(player => player.AskedForDeletion));
        return isDeleted;
    }
}
