using System.Globalization;
using System.Text;
using Korvane.Content;
using Korvane.Desktop;
using Korvane.Engine;
using Korvane.Services;
using MasterData;
using Pellox.AppConfigurations;
using Pellox.Outside;
using SkiaSharp;

// Otherwise Windows shows Japanese as question marks.
Console.OutputEncoding = Encoding.UTF8;
if (args.Any(argument => argument is "--help" or "-h"))
{
    Console.WriteLine(Options.Usage);
    return 0;
}

Options options;
try
{
    options = Options.Parse([.. args]);
}
catch (FormatException mistake)
{
    return Fail($"{mistake.Message}\n{Options.Usage}");
}

Renderer.WarmUp();
_ = CodeWarmUp.Start(typeof(Deployment).Assembly);
var today = DateOnly.FromDateTime(GameDay.Of(DateTimeOffset.UtcNow + options.Services.ClockShift));
using var content = new ContentFolder(today);
BuiltIn.Folder = Path.Combine(content.Path, "built-in");
if (ContentBuilder.Build(content.Path, progress: Console.WriteLine, today: today) is { Errors: [_, ..] errors })
    return Fail(string.Join('\n', errors));

MainLoop.Start();
Device.Current.IsDesktop = options.IsDesktop;
Log.Written += entry => Console.Error.WriteLine(entry);
try
{
    if (!DataFolder.TryOpen(options.DataFolder))
        return Refuse(LocalizationText.In(
            CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ja" ? LanguageType.japanese : LanguageType.english,
            () => LocalizationText.Format("start.taken", options.DataFolder)));
}
catch (Exception exception) when (SafeFile.IsFailure(exception))
{
    return Refuse($"{options.DataFolder} cannot be the data folder: {exception.Message}");
}

using var services = options.Server is not null ? null
    : new LocalServices(options.Services with
    {
        ContentFolder = Path.Combine(content.Path, "server"),
        NewerGameData = new Almanac(today).PackFor,
    });
using var window = OpenWindow(new WindowOptions("Korvane")
{
    UsesGpu = options.UsesGpu,
    BarColor = new SKColor(0x24, 0x15, 0x30),
    Icon = BuiltIn.Load<Sprite>("Built-in/Art/appIcon")?.Image,
});
if (window is null)
    return 1;
(Deployment.ServerUrl, Deployment.IsDevelopment) = (options.Server?.OriginalString ?? services!.Url, options.IsDevelopment);
(Deployment.StartsOver, Deployment.HasPresetPlayer) = (options.Services.StartsOver, options.Services.Preset is not null);
OutsideServices.Links = new DesktopLinks(options.Link);
if (options.HasConsole && services is not null)
    new Thread(() => ReadCommands(services)) { IsBackground = true }.Start();
services?.Pushed += DesktopPush.Receive;
Scenes.Load("Bootstrap");
window.Run();
return 0;

static GameWindow? OpenWindow(WindowOptions options)
{
    try
    {
        return new(options);
    }
    catch (InvalidOperationException noDisplay)
    {
        Fail(noDisplay.Message);
        return null;
    }
}

static void ReadCommands(LocalServices services)
{
    var console = new FestivalConsole(services);
    while (Console.ReadLine() is { } command)
    {
        Console.WriteLine(console.Run(command));

        // The client would otherwise learn of a jump in time only with its next answer over HTTP.
        Korvane.ServerDateTime.SetResponseDateTime(services.Clock.Now);
    }
}

// Most players have no terminal in which to read it.
static int Refuse(string message)
{
    GameWindow.ShowError("Korvane", message);
    return Fail(message);
}

static int Fail(string message)
{
    Console.Error.WriteLine(message);
    return 1;
}
