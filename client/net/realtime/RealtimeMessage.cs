using System.Buffers.Binary;

namespace Thandry.Services.Realtime;

/// <summary>On the wire the section type stands before the payload, in four bytes with the highest first.</summary>
public readonly record struct RealtimeMessage(string Topic, int SectionType, byte[] Payload)
{
    public static RealtimeMessage? FromFrame(string topic, byte[] frame) =>
        frame.Length < sizeof(int) ? null : new(topic, BinaryPrimitives.ReadInt32BigEndian(frame), frame[sizeof(int)..]);

    public byte[] ToFrame()
    {
        var frame = new byte[sizeof(int) + Payload.Length];
        BinaryPrimitives.WriteInt32BigEndian(frame, SectionType);
        Payload.CopyTo(frame, sizeof(int));
        return frame;
    }
}
