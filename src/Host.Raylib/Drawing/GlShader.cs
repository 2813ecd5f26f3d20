/*
 * Builds the shader program and feeds it the settings of each draw. The constructor compiles both
 * stages, links them, looks up the uniforms and puts the program in use. GlDrawing.Draw calls Set
 * before drawing, which compares the wanted values with the copies in the fields and sends those
 * that changed. The uniform calls reach whichever program is in use, so another program put in use
 * elsewhere would break Set.
 */
using System;
using System.Numerics;
using Silk.NET.OpenGL;

namespace Host.Raylib;

/// <summary>The one program that draws everything; what differs between draws is in its uniforms.</summary>
internal sealed unsafe class GlShader : IDisposable
{
	/// <summary>
	/// Turns the picture upside down, since OpenGL counts rows from the bottom: so row 0 is the top in every target,
	/// and a target's texture is like any other.
	/// </summary>
	private const string VERTEX = """
		#version 330 core
		layout(location = 0) in vec3 position;
		layout(location = 1) in vec2 uv;
		layout(location = 2) in vec4 colour;
		uniform mat4 transform;
		out vec2 place;
		out vec4 shade;

		void main()
		{
			place = uv;
			shade = colour;
			gl_Position = transform * vec4(position, 1.0);
			gl_Position.y = -gl_Position.y;
		}
		""";

	/// <summary>Numbers of <see cref="AlphaTest"/> are written out. The tint's colour and alpha both take the texture's alpha.</summary>
	private const string FRAGMENT = """
		#version 330 core
		in vec2 place;
		in vec4 shade;
		uniform sampler2D picture;
		uniform vec2 even;
		uniform vec4 tint;
		uniform float tintAmount;
		uniform bool grey;
		uniform int alphaTest;
		uniform float alphaLimit;
		out vec4 result;

		void main()
		{
			vec2 spot = place;
			if (even.x > 0.0)
			{
				// Stays in the middle of a pixel until the next one is nearer than half a pixel of the screen.
				vec2 pixel = place * even;
				vec2 edge = floor(pixel + 0.5);
				spot = (edge + clamp((pixel - edge) / fwidth(pixel), -0.5, 0.5)) / even;
			}
			vec4 texel = texture(picture, spot);
			if (grey)
				texel.rgb = vec3(dot(texel.rgb, vec3(1.0 / 3.0)));
			result = mix(texel, tint * texel.a, tintAmount) * shade;
			if (alphaTest == 1 && result.a < alphaLimit
				|| alphaTest == 2 && result.a <= alphaLimit
				|| alphaTest == 3 && result.a > alphaLimit)
				discard;
		}
		""";

	private readonly GL gl_;
	private readonly uint program_;
	private readonly int transformPlace_;
	private readonly int evenPlace_;
	private readonly int tintPlace_;
	private readonly int tintAmountPlace_;
	private readonly int greyPlace_;
	private readonly int alphaTestPlace_;
	private readonly int alphaLimitPlace_;
	/// <summary>
	/// From here on the fields mirror the uniforms. Both sides start at zero, since linking zeroes
	/// uniforms, so the first comparison is already right. A uniform set without its field would
	/// make Set skip a needed change.
	/// </summary>
	private Matrix4x4 transform_;
	private Vector2 even_;
	private Vector4 tint_;
	private float tintAmount_;
	private bool grey_;
	private AlphaTest alphaTest_;
	private float alphaLimit_;

	public GlShader(GL gl)
	{
		gl_ = gl;
		program_ = gl.CreateProgram();
		var vertex = Compile(ShaderType.VertexShader, VERTEX);
		var fragment = Compile(ShaderType.FragmentShader, FRAGMENT);
		gl.AttachShader(program_, vertex);
		gl.AttachShader(program_, fragment);
		gl.LinkProgram(program_);
		// OpenGL reports a failed link only when asked; unasked, the fault would first show as
		// failing draws.
		if (gl.GetProgram(program_, ProgramPropertyARB.LinkStatus) == 0)
			throw new InvalidOperationException("The display driver refuses the shader: " + gl.GetProgramInfoLog(program_));
		// Both are still attached, so this only marks them: they go when the program is deleted.
		gl.DeleteShader(vertex);
		gl.DeleteShader(fragment);
		transformPlace_ = gl.GetUniformLocation(program_, "transform");
		evenPlace_ = gl.GetUniformLocation(program_, "even");
		tintPlace_ = gl.GetUniformLocation(program_, "tint");
		tintAmountPlace_ = gl.GetUniformLocation(program_, "tintAmount");
		greyPlace_ = gl.GetUniformLocation(program_, "grey");
		alphaTestPlace_ = gl.GetUniformLocation(program_, "alphaTest");
		alphaLimitPlace_ = gl.GetUniformLocation(program_, "alphaLimit");
		// The sampler "picture" is not set anywhere, so it keeps 0, the texture unit that GlState
		// makes active.
		gl.UseProgram(program_);
	}

	private uint Compile(ShaderType type, string source)
	{
		var shader = gl_.CreateShader(type);
		gl_.ShaderSource(shader, source);
		gl_.CompileShader(shader);
		if (gl_.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
			throw new InvalidOperationException($"The display driver refuses the {type}: {gl_.GetShaderInfoLog(shader)}");
		return shader;
	}

	/// <summary>Sends what differs from the last draw.</summary>
	public void Set(in Matrix4x4 transform, in DrawState state, GlTexture texture)
	{
		// Zero switches the even sampling off, as the shader tests even.x > 0. Take a texture 64
		// wide, drawn four times as large, where a pixel of the screen spans 0.25 texels. Place
		// 32.64 has its nearest edge at 33; -0.36 / 0.25 is held at -0.5, giving 32.5, the middle
		// of texel 32. Place 33.05 gives 33 + 0.2, a blend of texels 32 and 33.
		Vector2 even = texture.Even ? new Vector2(texture.Width, texture.Height) : Vector2.Zero;
		if (even_ != even)
			gl_.Uniform2(evenPlace_, even_ = even);
		if (transform_ != transform)
		{
			transform_ = transform;

			// Row vectors by rows are column vectors by columns: no transposing.
			fixed (Matrix4x4* matrix = &transform_)
				gl_.UniformMatrix4(transformPlace_, 1, false, (float*)matrix);
		}
		if (tint_ != state.Tint)
			gl_.Uniform4(tintPlace_, tint_ = state.Tint);
		if (tintAmount_ != state.TintAmount)
			gl_.Uniform1(tintAmountPlace_, tintAmount_ = state.TintAmount);
		// A bool uniform is set through an integer, where 0 is false.
		if (grey_ != state.Grey)
			gl_.Uniform1(greyPlace_, (grey_ = state.Grey) ? 1 : 0);
		// The shader knows the tests by number, so the enum's values must keep in step with it.
		// With a limit of 0.5, a pixel of alpha 0.5 is kept by 1 and 3 and dropped by 2; other
		// numbers drop nothing.
		if (alphaTest_ != state.AlphaTest)
			gl_.Uniform1(alphaTestPlace_, (int)(alphaTest_ = state.AlphaTest));
		if (alphaLimit_ != state.AlphaLimit)
			gl_.Uniform1(alphaLimitPlace_, alphaLimit_ = state.AlphaLimit);
	}

	public void Dispose() => gl_.DeleteProgram(program_);
}
