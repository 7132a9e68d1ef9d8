using System.IO.Compression;
using System.Text;

namespace Korvane.Services.Battles;

/// <summary>Logs are kept packed: casts change, so a fight cannot be played again, and the saved game is written at every change.</summary>
static class Recordings
{
    public static BattleBattleResource Resource(string castName) =>
        new() { deck_name = castName, opening_seconds = CommonSettingType.stage_opening_seconds.ToValue() };

    public static byte[] Pack<T>(T record) where T : class
    {
        using var packed = new MemoryStream();
        using (var packer = new BrotliStream(packed, CompressionLevel.Optimal))
            packer.Write(Encoding.UTF8.GetBytes(RecordJson.Inert.Write(record)));
        return packed.ToArray();
    }

    public static T Unpack<T>(byte[] recording) where T : class
    {
        using var reader = new StreamReader(new BrotliStream(new MemoryStream(recording), CompressionMode.Decompress));
        return RecordJson.Inert.ReadOrDefault<T>(reader.ReadToEnd()) ?? throw Refusal.Impossible("The recording is lost.");
    }
}
