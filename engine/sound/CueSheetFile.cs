/*
 * Writes cue sheets and banks and reads back a sheet's list. WriteSheet puts the signature, the
 * count and the entries first, then the recordings of the InSheet bank; WriteBank yields those of
 * any one bank. Both must be given the same cues in the same order, since the offsets in the list
 * are counted that way. ReadList stops right behind the list, and CueSheet takes that position as
 * the start of the sheet's own recordings.
 */
using System.Security.Cryptography;

namespace Korvane.Engine;

/// <summary>A cue as it goes into a sheet. Each layer is an Ogg Vorbis stream at the mixer's rate.</summary>
public sealed record CueSource(string Name, int Frames, int? LoopStart, params byte[][] Layers)
{
    /// <summary><see cref="CueSheetFile.InSheet"/>, <see cref="CueSheetFile.OwnBank"/>, or the name of a bank to be attached.</summary>
    public string Bank { get; init; } = CueSheetFile.InSheet;
}

/// <summary>A sheet is the list of its cues, followed by the recordings that it holds itself. A bank is only recordings.</summary>
public static class CueSheetFile
{
    public const string InSheet = "";
    public const string OwnBank = "*";

    const int Signature = 0x3255434B;
    const int MostBytes = 64 << 20;
    /// <summary>
    /// Fifteen minutes, or 39,690,000 frames.
    /// </summary>
    internal const int MostFrames = 15 * 60 * Mixer.SampleRate;

    internal sealed record Entry(string Name, string Bank, int Frames, int? LoopStart, Layer[] Layers);

    /// <summary>
    /// Offset counts from the start of the bank's recordings, not of the file.
    /// </summary>
    internal readonly record struct Layer(int Offset, int Length, int Checksum);

    public static byte[] WriteSheet(IReadOnlyList<CueSource> cues)
    {
        var file = new MemoryStream();
        var writer = new BinaryWriter(file);
        var bankLengths = new Dictionary<string, int>();
        writer.Write(Signature);
        writer.Write(cues.Count);
        foreach (var cue in cues)
        {
            writer.Write(cue.Name);
            writer.Write(cue.Bank);
            writer.Write(cue.Frames);
            writer.Write(cue.LoopStart ?? -1);
            writer.Write((byte)cue.Layers.Length);
            foreach (var layer in cue.Layers)
            {
                // Each bank has its own running offset. Layers of 100 and 80 bytes get 0 and 100,
                // and the bank's next layer gets 180.
                var offset = bankLengths.GetValueOrDefault(cue.Bank);
                writer.Write(offset);
                writer.Write(layer.Length);
                writer.Write(ChecksumOf(layer));
                bankLengths[cue.Bank] = offset + layer.Length;
            }
        }
        writer.Write(WriteBank(cues, InSheet));
        return file.ToArray();
    }

    public static byte[] WriteBank(IReadOnlyList<CueSource> cues, string bank) =>
        [.. cues.Where(cue => cue.Bank == bank).SelectMany(cue => cue.Layers).SelectMany(layer => layer)];

    /// <summary>
    /// Keeps only the first four bytes of the hash; CueSheet compares them when it reads a
    /// recording.
    /// </summary>
    internal static int ChecksumOf(byte[] recording) => BitConverter.ToInt32(SHA256.HashData(recording));

    internal static List<Entry> ReadList(BinaryReader reader)
    {
        if (reader.ReadInt32() != Signature)
            throw new InvalidDataException("This is no cue sheet.");
        var entries = new List<Entry>();
        // Nothing is allocated by the count. One that is too large runs into the end of the
        // stream, and the exception makes CueSheet.Load return null.
        for (var count = reader.ReadInt32(); entries.Count < count;)
        {
            var (name, bank, frames, loopStart) = (reader.ReadString(), reader.ReadString(), reader.ReadInt32(), reader.ReadInt32());
            // ToArray makes the lazy query read its layers now, before the stream moves on to the
            // next entry.
            var layers = Enumerable.Range(0, reader.ReadByte())
                .Select(_ => new Layer(reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32())).ToArray();
            // A loop start equal to the length would make Playback.Position divide by zero; -1
            // passes and becomes null below.
            if (frames is <= 0 or > MostFrames || loopStart >= frames || layers.Length is not (1 or 2)
                || layers.Any(layer => layer.Offset < 0 || layer.Length is < 0 or > MostBytes))
                throw new InvalidDataException($"The cue {name} is damaged.");
            entries.Add(new(name, bank, frames, loopStart < 0 ? null : loopStart, layers));
        }
        return entries;
    }
}
