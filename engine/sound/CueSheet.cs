using System.Collections.Concurrent;

namespace Korvane.Engine;

/// <summary>Cues by name and by number. Only their list is read at first; no file stays open.</summary>
public sealed class CueSheet
{
    public const string Extension = ".acb";
    public const string BankExtension = ".awb";

    static readonly ConcurrentQueue<string> DamagedFiles = [];

    // A fight asks every few seconds for a sheet that was let go of meanwhile. The lists are small, so that needs no file.
    static readonly ConcurrentDictionary<string, (DateTime Written, CueSheet Sheet)> Latest = [];

    readonly (Cue Cue, string Bank)[] entries;
    readonly Dictionary<string, (string File, long Start)> banks = [];

    static CueSheet()
    {
        MainLoop.Resetting += DamagedFiles.Clear;
        MainLoop.Resetting += Latest.Clear;
    }

    CueSheet(string file, string? bankFile)
    {
        using var reader = new BinaryReader(SafeFile.Patiently(() => File.OpenRead(file)));
        entries = [.. CueSheetFile.ReadList(reader).Select(entry => (ToCue(entry), entry.Bank))];
        banks[CueSheetFile.InSheet] = (file, reader.BaseStream.Position);
        if (File.Exists(bankFile))
            AttachBank(CueSheetFile.OwnBank, bankFile);
    }

    public IEnumerable<string> CueNames => entries.Select(static entry => entry.Cue.Name).Distinct();

    public bool LacksOwnBank => !HasBank(CueSheetFile.OwnBank) && entries.Any(static entry => entry.Bank == CueSheetFile.OwnBank);

    /// <summary>From any thread. None if the file is missing or damaged.</summary>
    /// <param name="bankFile">Holds the recordings that the sheet does not hold itself.</param>
    public static CueSheet? Load(string file, string? bankFile = null)
    {
        try
        {
            var written = File.GetLastWriteTimeUtc(file);
            if (Latest.TryGetValue(file, out var latest) && latest.Written == written && !latest.Sheet.LacksOwnBank)
                return latest.Sheet;
            var sheet = new CueSheet(file, bankFile);
            Latest[file] = (written, sheet);
            return sheet;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException
            or ArgumentException or FormatException)
        {
            if (File.Exists(file))
                DamagedFiles.Enqueue(file);
            return null;
        }
    }

    /// <summary>The next file that has turned out to be damaged, when it was loaded or when one of its recordings was decoded.</summary>
    public static string? TakeDamagedFile() => DamagedFiles.TryDequeue(out var file) ? file : null;

    /// <summary>None if there is no such cue or its bank is not there.</summary>
    public Cue? Find(int index) => index >= 0 && index < entries.Length && HasBank(entries[index].Bank) ? entries[index].Cue : null;

    /// <summary>Where several cues have the name, one of them by chance.</summary>
    public Cue? Find(string name)
    {
        var (found, count) = ((Cue?)null, 0);
        foreach (var (cue, bank) in entries)
        {
            if (cue.Name == name && HasBank(bank) && Random.Shared.Next(++count) == 0)
                found = cue;
        }
        return found;
    }

    public bool Holds(Cue? cue)
    {
        foreach (var entry in entries)
        {
            if (entry.Cue == cue)
                return true;
        }
        return false;
    }

    /// <summary>Lets go of what has been decoded. The sheet can be used on.</summary>
    public void Unload()
    {
        foreach (var (cue, _) in entries)
        {
            foreach (var wave in cue.Layers)
                wave.Unload();
        }
    }

    public bool HasBank(string name) => banks.ContainsKey(name);

    public void AttachBank(string name, string file)
    {
        lock (banks)
            banks[name] = (file, 0);
    }

    Cue ToCue(CueSheetFile.Entry entry) => new(
        entry.Name, entry.Frames, entry.LoopStart,
        [.. entry.Layers.Select(layer => new Wave(entry.Frames, () => Read(entry.Bank, layer)))]);

    byte[] Read(string bankName, CueSheetFile.Layer layer)
    {
        (string File, long Start) bank, sheet;
        lock (banks)
            (bank, sheet) = (banks[bankName], banks[CueSheetFile.InSheet]);
        using var stream = SafeFile.Patiently(() => File.OpenRead(bank.File));
        stream.Position = bank.Start + layer.Offset;
        var ogg = new byte[layer.Length];
        if (stream.ReadAtLeast(ogg, ogg.Length, throwOnEndOfStream: false) == ogg.Length && CueSheetFile.ChecksumOf(ogg) == layer.Checksum)
            return ogg;

        // Either may be at fault: the recording, or what the list says of it.
        DamagedFiles.Enqueue(bank.File);
        DamagedFiles.Enqueue(sheet.File);
        throw new InvalidDataException($"{bank.File} is damaged.");
    }
}
