using Korvane.Desktop;
using Korvane.Engine;

// An assembly may be missing or damaged, so none is needed before the "try".
try
{
    return Game.Run(args);
}
catch (Exception failure)
{
    Console.Error.WriteLine(failure);
    ShowError(failure.GetBaseException().Message.Replace(". ", ".\n"));
    return 1;
}

static void ShowError(string message) => GameWindow.ShowError("Korvane", message);
