using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// A movie file: an animated WebP with frames of equal length, and perhaps a sound track. It is read whole and left closed.
/// </summary>
public sealed class Reel : IDisposable
{
    const int Signature = 0x31564D4B;

    readonly Lock gate = new();
    readonly SKCodec codec;
    readonly SKCodecFrameInfo[] frames;
    readonly SKBitmap canvas;
    int frameOnCanvas = -1;

    Reel(SKCodec codec, Cue? sound)
    {
        (this.codec, frames, Sound) = (codec, codec.FrameInfo, sound);
        canvas = new SKBitmap(codec.Info.WithColorType(SKImageInfo.PlatformColorType).WithAlphaType(SKAlphaType.Premul));
        Seconds = frames.Sum(static frame => frame.Duration) / 1000.0;
    }

    internal int Frames => frames.Length;
    internal double Seconds { get; }
    internal Cue? Sound { get; }

    /// <summary>The bytes of a movie file.</summary>
    public static byte[] Write(byte[] animatedWebp, CueSource? sound)
    {
        var file = new MemoryStream();
        var writer = new BinaryWriter(file);
        writer.Write(Signature);
        writer.Write(animatedWebp.Length);
        writer.Write(animatedWebp);
        writer.Write(sound?.Frames ?? 0);
        writer.Write(sound?.Layers[0] ?? []);
        return file.ToArray();
    }

    public void Dispose()
    {
        lock (gate)
        {
            codec.Dispose();
            canvas.Dispose();
        }
    }

    /// <exception cref="Exception">The file is missing or damaged.</exception>
    internal static Reel Load(string path)
    {
        using var reader = new BinaryReader(File.OpenRead(path));
        var length = (int)reader.BaseStream.Length;
        if (reader.ReadInt32() != Signature)
            throw new InvalidDataException($"{path} is no movie.");
        using var pictures = SKData.CreateCopy(reader.ReadBytes(Math.Min(reader.ReadInt32(), length)));
        var (soundFrames, ogg) = (Math.Min(reader.ReadInt32(), CueSheetFile.MostFrames), reader.ReadBytes(length));
        return SKCodec.Create(pictures) is { FrameCount: > 0 } codec && codec.FrameInfo[0].Duration > 0
            ? new Reel(codec, soundFrames > 0 ? new Cue(path, soundFrames, null, [new Wave(soundFrames, () => ogg)]) : null)
            : throw new InvalidDataException($"{path} has no frames.");
    }

    /// <summary>From any thread. Frames are painted over each other, so the next one is the cheapest.</summary>
    internal SKImage Decode(int frame)
    {
        lock (gate)
        {
            ObjectDisposedException.ThrowIf(codec.Handle == 0, this);
            var first = frame;
            while (first - 1 != frameOnCanvas && frames[first].RequiredFrame >= 0)
                first--;
            for (var index = first; index <= frame; index++)
            {
                var options = new SKCodecOptions(index, frames[index].RequiredFrame >= 0 ? index - 1 : -1);
                if (codec.GetPixels(canvas.Info, canvas.GetPixels(), options) is not SKCodecResult.Success and var result)
                    throw new InvalidDataException($"Frame {index} is damaged: {result}.");
                frameOnCanvas = index;
            }
            var alpha = frames[0].AlphaType == SKAlphaType.Opaque ? SKAlphaType.Opaque : SKAlphaType.Premul;
            return SKImage.FromPixelCopy(canvas.Info.WithAlphaType(alpha), canvas.GetPixels());
        }
    }
}
