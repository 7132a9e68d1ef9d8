namespace Pellox.Sound;

/// <summary>Where the files of a cue sheet lie on the device. Each is looked up once, when it is first needed.</summary>
/// <param name="path">Whole: it begins with the base path.</param>
sealed class SheetFiles(string path)
{
    public string Path => path;
    public string Key { get; } = CueSheetCache.ToKey(path);
    public string Sheet => field ??= SoundManager.ToFile(path, CueSheet.Extension);
    public string Bank => field ??= SoundManager.ToFile(path, CueSheet.BankExtension);

    public (string Name, string File)[] FurtherBanks => field ??=
    [
        .. SoundManager.GetAttachWaveBankPaths(path)
            .Select(static bank => (System.IO.Path.GetFileNameWithoutExtension(bank), SoundManager.ConvertPath(bank))),
    ];
}
