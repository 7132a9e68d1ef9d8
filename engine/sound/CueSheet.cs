namespace Korvane.Engine;

/// <summary>Cues by name and by number. Only their list is read at first; no file stays open.</summary>
public sealed class CueSheet
{
    public const string Extension = ".acb";
    public const string BankExtension = ".awb";

    readonly (Cue Cue, string Bank)[] entries;
    readonly Dictionary<string, (string File, long Start)> banks = [];

    CueSheet(string file, string? bankFile)
    {
        using var reader = new BinaryReader(File.OpenRead(file));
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
            return new CueSheet(file, bankFile);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException
            or ArgumentException or FormatException)
        {
            return null;
        }
    }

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

    public bool HasBank(string name) => banks.ContainsKey(name);

    public void AttachBank(string name, string file)
    {
        lock (banks)
            banks[name] = (file, 0);
    }

    Cue ToCue(CueSheetFile.Entry entry) => new(
        entry.Name, entry.Frames, entry.LoopStart,
        [.. entry.Layers.Select(layer => new Wave(entry.Frames, () => Read(entry.Bank, layer)))]);

    byte[] Read(string bankName, (int Offset, int Length) layer)
    {
        (string File, long Start) bank;
        lock (banks)
            bank = banks[bankName];
        using var stream = File.OpenRead(bank.File);
        stream.Position = bank.Start + layer.Offset;
        var ogg = new byte[layer.Length];
        stream.ReadExactly(ogg);
        return ogg;
    }
}
