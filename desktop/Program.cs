using Korvane.Desktop;

// An assembly may be missing or damaged, so none is needed here.
try
{
    return Game.Run(args);
}
catch (Exception failure)
{
    Console.Error.WriteLine(failure);
    MessageBox.ShowError(failure.GetBaseException().Message.Replace(". ", ".\n"));
    return 1;
}
